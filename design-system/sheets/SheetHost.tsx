import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'

/** Stands around all screens: modal sheets are drawn here, above them. */
export const SheetHost = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView style={styles.host}>
    <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
  </GestureHandlerRootView>
)

const styles = StyleSheet.create({ host: { flex: 1 } })
