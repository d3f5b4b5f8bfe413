import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'

type Props = {
  children?: ReactNode
  /** Stands at the other end. */
  right?: ReactNode
  /** Instead of the room that the phone's own bar needs. */
  topPadding?: number
}

/** The row of buttons over a map. Touches beside them are the map's. */
export function MapLayoutHeaderContainer({ children, right, topPadding }: Props) {
  const { top } = useSafeAreaInsetsWithDefault({ top: 16 })
  return (
    <View pointerEvents="box-none" style={[styles.row, { marginTop: topPadding ?? top }]}>
      {children}
      {right && (
        <View pointerEvents="box-none" style={styles.right}>
          {right}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16, marginHorizontal: 16 },
  right: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
})
