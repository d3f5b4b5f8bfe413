import {
  BottomSheetBackdrop,
  BottomSheetModal,
  type BottomSheetBackdropProps,
} from '@gorhom/bottom-sheet'
import {
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type PropsWithChildren,
} from 'react'
import { BackHandler, Keyboard, StyleSheet, View } from 'react-native'

import { SheetView } from '@/device/bottom-sheet'

import { SheetBackground } from './SheetBackground'
import { backdropColor, backdropOpacity, type SheetModalProps } from './sheetModal.types'
import { InFrontContext } from '../accessibility/InFrontContext'

/** Android's reader would say the library's English words for it, which no property takes away. */
const Backdrop = (props: BottomSheetBackdropProps) => (
  <View aria-hidden pointerEvents="box-none" style={StyleSheet.absoluteFill}>
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={backdropOpacity}
      style={[props.style, styles.backdrop]}
    />
  </View>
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

/** A sheet over a dimmed screen. Going back closes it, and not the screen; it goes with its screen. */
export function SheetModal({
  ref,
  label: _label,
  snapPoints,
  enableDynamicSizing = false,
  onChange,
  children,
  ...rest
}: SheetModalProps) {
  const sheet = useRef<BottomSheetModal>(null)
  useImperativeHandle(ref, () => ({
    present() {
      // A keyboard that a field of the screen has left open would cover the sheet.
      Keyboard.dismiss()
      sheet.current?.present()
    },
    close: () => sheet.current?.close(),
    forceClose: () => sheet.current?.forceClose(),
  }))
  // With snap points the library opens at the first of them, however tall the content is.
  const points = useMemo(
    () => (enableDynamicSizing ? undefined : [...snapPoints]),
    [enableDynamicSizing, snapPoints],
  )

  const isInFront = useContext(InFrontContext)
  useEffect(() => {
    // It would stay over the screen that a link has brought.
    if (!isInFront) sheet.current?.forceClose()
  }, [isInFront])

  const [isOpen, setOpen] = useState(false)
  useEffect(() => {
    if (!isOpen) return
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      sheet.current?.close()
      return true
    })
    return () => subscription.remove()
  }, [isOpen])

  return (
    <BottomSheetModal
      // Otherwise all of the content would be read as one.
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel={null}
      backdropComponent={Backdrop}
      backgroundComponent={SheetBackground}
      {...rest}
      ref={sheet}
      onChange={(index, ...others) => {
        setOpen(index >= 0)
        onChange?.(index, ...others)
      }}
      snapPoints={points}
      enableDynamicSizing={enableDynamicSizing}
      containerComponent={Container}
    >
      {/* It measures the content; without it the sheet would never open. */}
      {enableDynamicSizing ? <SheetView>{children}</SheetView> : children}
    </BottomSheetModal>
  )
}

const styles = StyleSheet.create({ backdrop: { backgroundColor: backdropColor } })
