import BottomSheet, { BottomSheetView, type BottomSheetFooterProps } from '@gorhom/bottom-sheet'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

import { NavigationSubscreenHeader } from '@/design-system/headers/NavigationSubscreenHeader'
import { BottomSheetButtonFooter } from '@/design-system/sheets/BottomSheetButtonFooter'
import { SheetBackground } from '@/design-system/sheets/SheetBackground'
import { Text } from '@/design-system/text/Text'

const snapPoints = ['40%', '80%']

/** The button below a map's sheet. */
export default function MapSheet() {
  const [isLoading, setLoading] = useState(false)
  const press = () => {
    setLoading(true)
    setTimeout(() => setLoading(false), 1500)
  }
  const Footer = (props: BottomSheetFooterProps) => (
    <BottomSheetButtonFooter
      {...props}
      title="Book this ride"
      subtitle="$3.25 in total"
      isLoading={isLoading}
      onPress={press}
    />
  )
  return (
    <GestureHandlerRootView style={styles.screen}>
      <NavigationSubscreenHeader title="Over a map" />
      <BottomSheet
        accessible={false}
        accessibilityRole="none"
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        backgroundComponent={SheetBackground}
        handleComponent={null}
        footerComponent={Footer}
      >
        <BottomSheetView style={styles.content}>
          <Text>Main Street to the library, in 8 minutes</Text>
        </BottomSheetView>
      </BottomSheet>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 }, content: { padding: 16 } })
