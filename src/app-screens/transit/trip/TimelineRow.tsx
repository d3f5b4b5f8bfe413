import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { getRouteColor } from '@/design-system/realtime/routeColors'
import { BasicMapMarker } from '@/map/markers/BasicMapMarker'

type Props = {
  /** As feeds write it, with or without "#". */
  columnColor?: string
  columnWidth?: number
  columnStyle?: StyleProp<ViewStyle>
  /** Lies on the line. */
  columnOverlayElement?: ReactNode
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

const stopSize = 20

/** A row beside its piece of a line, which goes on in the next row. */
export const TimelineRow = ({
  columnColor,
  columnWidth = 8,
  columnStyle,
  columnOverlayElement,
  style,
  children,
}: Props) => (
  <View style={[styles.row, style]}>
    <View style={styles.column}>
      <View
        style={[
          styles.line,
          {
            width: columnWidth,
            backgroundColor: getRouteColor(columnColor),
          },
          columnStyle,
        ]}
      />
      {columnOverlayElement && <View style={styles.overlay}>{columnOverlayElement}</View>}
    </View>
    <View style={styles.content}>{children}</View>
  </View>
)

export const TimelineStop = ({ size = stopSize }: { size?: number }) => (
  <BasicMapMarker size={size} />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 20 },
  column: { width: stopSize, alignItems: 'center' },
  line: { flexGrow: 1 },
  overlay: { position: 'absolute', top: 0 },
  content: { flex: 1 },
})
