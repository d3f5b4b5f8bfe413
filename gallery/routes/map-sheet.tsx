/*
 * Shows a bottom sheet over a bare screen, with a booking button as the sheet's footer. Pressing
 * the button sets a loading flag, which rebuilds the footer with its busy look, and a timer clears
 * the flag after 1.5 seconds.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

import { NavigationSubscreenHeader } from '@/design-system/headers/NavigationSubscreenHeader'
import { BottomSheetButtonFooter } from '@/design-system/sheets/BottomSheetButtonFooter'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { BottomSheet, SheetView } from '@/device/bottom-sheet'
import type { SheetFooterProps } from '@/device/bottom-sheet/types'
import { useLiveNumber } from '@/device/live-number'

/**
 * Kept outside the component, like NoHandle below, so the sheet gets the same references on each
 * render.
 */
const snapPoints = ['40%', '80%']
/**
 * Renders nothing, so the sheet has no handle.
 */
const NoHandle = () => null

/** The button below a map's sheet. */
export default function MapSheet() {
  const [isLoading, setLoading] = useState(false)
  const top = useLiveNumber(useWindowDimensions().height)
  // The sheet takes the footer as a component, and React remounts a component whose function
  // identity changes. The callback therefore changes only with isLoading, which must stay in the
  // list or the button would keep showing the old state.
  const Footer = useCallback(
    (props: SheetFooterProps) => (
      <BottomSheetButtonFooter
        {...props}
        title="Book this ride"
        subtitle="$3.25 in total"
        isLoading={isLoading}
        onPress={() => {
          setLoading(true)
          setTimeout(() => setLoading(false), 1500)
        }}
      />
    ),
    [isLoading],
  )
  return (
    <View style={styles.screen}>
      <NavigationSubscreenHeader title="Over a map" />
      <BottomSheet
        snapPoints={snapPoints}
        animatedPosition={top}
        handleComponent={NoHandle}
        footerComponent={Footer}
        backgroundStyle={styles.background}
      >
        <SheetView style={styles.content}>
          <Text>Main Street to the library, in 8 minutes</Text>
        </SheetView>
      </BottomSheet>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  background: { backgroundColor: ThemeColors.backgroundPrimary },
  content: { padding: 16 },
})
