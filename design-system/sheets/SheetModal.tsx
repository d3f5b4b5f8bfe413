import {
  BottomSheetBackdrop,
  BottomSheetModal,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet'
import { useMemo, type PropsWithChildren, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { SheetBackground } from './SheetBackground'
import { backdropColor, backdropOpacity, type SheetModalProps } from './sheetModal.types'

const Backdrop = (props: BottomSheetBackdropProps) => (
  <BottomSheetBackdrop
    {...props}
    appearsOnIndex={0}
    disappearsOnIndex={-1}
    opacity={backdropOpacity}
    accessible={false}
    style={[props.style, styles.backdrop]}
  />
)

const Container = ({ children }: PropsWithChildren) => (
  <View
    accessibilityViewIsModal
    importantForAccessibility="yes"
    pointerEvents="box-none"
    style={StyleSheet.absoluteFill}
  >
    {children}
  </View>
)

/** A sheet over a dimmed screen. */
export function SheetModal({ ref, label: _label, snapPoints, children, ...rest }: SheetModalProps) {
  const points = useMemo(() => [...snapPoints], [snapPoints])
  return (
    <BottomSheetModal
      // Otherwise all of the content would be read as one.
      accessible={false}
      accessibilityRole="none"
      backdropComponent={Backdrop}
      backgroundComponent={SheetBackground}
      {...rest}
      ref={ref as Ref<BottomSheetModal>}
      snapPoints={points}
      containerComponent={Container}
    >
      {children}
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({ backdrop: { backgroundColor: backdropColor } })
