/*
 * Draws a sheet in the browser as a `Modal` with a panel at the bottom edge. `position` drives it:
 * `present` sets it to 0, which mounts the modal, pulls at the head move it among the snap points,
 * and at -1 nothing is drawn. Closing slides the panel out first and sets -1 afterwards. An effect
 * passes changes of `position` on to `onChange`.
 */
import {
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type PointerEvent,
} from 'react'
import { Modal, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'

import { SheetView } from '@/device/bottom-sheet'
import { useReducedMotion } from '@/device/reduced-motion'

import { backdropColor, backdropOpacity, type SheetModalProps } from './sheetModal.types'
import { InFrontContext } from '../accessibility/InFrontContext'
import { defineAnimation } from '../motion/defineAnimation'
import { applyOpacity } from '../theme/applyOpacity'
import { ThemeColors } from '../theme/ThemeColors'

const slidingTime = 250
const entering = defineAnimation({
  animationKeyframes: { from: { transform: 'translateY(100%)' } },
  animationDuration: `${slidingTime}ms`,
})
/** How far the sheet must be pulled to go to its next resting place. */
const pull = 60

/** The browser's dialog in the shape of a sheet. A pull at its head moves or closes it. */
export function SheetModal({
  ref,
  label,
  children,
  snapPoints,
  enableDynamicSizing,
  handleComponent: Head,
  onChange,
}: SheetModalProps) {
  const panel = useRef<View>(null)
  /** Where the sheet rests among its snap points; -1 while it is closed. */
  const [position, setPosition] = useState(-1)
  const isInFront = useContext(InFrontContext)
  // Set during rendering, so React draws again at once without the sheet and plays no slide. The
  // check on `position` keeps this from looping.
  if (!isInFront && position >= 0) setPosition(-1)
  const duration = useReducedMotion() ? 0 : slidingTime
  const windowHeight = useWindowDimensions().height

  // Only the end is given, so the panel starts from wherever it is, and `fill: 'forwards'` holds
  // it there afterwards. Dragging passes a duration of 0 to place it at once.
  const move = (to: string, settings?: KeyframeAnimationOptions) =>
    (panel.current as unknown as HTMLElement | null)?.animate(
      { transform: `translateY(${to})` },
      { duration, fill: 'forwards', ...settings },
    )
  // The panel must stay mounted to be seen leaving, so `position` waits for the end of the slide.
  // While the sheet is closed there is no panel, `move` gives undefined and nothing happens.
  const close = () => {
    const slide = move('100%')
    if (slide) slide.onfinish = () => setPosition(-1)
  }
  useImperativeHandle(ref, () => ({ present: () => setPosition(0), close, forceClose: close }))

  // Begins equal to `position`, so mounting reports nothing.
  const reported = useRef(position)
  // Reads the latest `onChange` without being a dependency, so a new callback doesn't run the
  // effect again.
  const report = useEffectEvent(() => onChange?.(position, 0, 0))
  useEffect(() => {
    if (reported.current === position) return
    reported.current = position
    report()
  }, [position])

  const start = useRef<number>(undefined)
  // Without a start, as after a press on a button, the distance is 0 and the release changes
  // nothing.
  const pulledBy = (event: PointerEvent) => event.clientY - (start.current ?? event.clientY)
  const drag = {
    onPointerDown(event: PointerEvent<HTMLElement>) {
      // Capturing the pointer would take the click away from a button in the head.
      if ((event.target as HTMLElement).closest('button')) return
      start.current = event.clientY
      event.currentTarget.setPointerCapture(event.pointerId)
    },
    onPointerMove(event: PointerEvent) {
      if (start.current) move(`${Math.max(0, pulledBy(event))}px`, { duration: 0 })
    },
    onPointerUp(event: PointerEvent) {
      const distance = pulledBy(event)
      start.current = undefined
      // With two snap points, a pull of 70 down at position 1 goes to 0, and at position 0 it
      // closes the sheet. A pull of 70 up goes one further, at most to the last. A pull of 40
      // changes no position, and `move('0')` just takes back the offset that dragging has left.
      if (distance > pull && position === 0) return close()
      if (distance > pull) setPosition(position - 1)
      if (distance < -pull) setPosition(Math.min(position + 1, snapPoints.length - 1))
      if (distance) move('0')
    },
  } as object

  // Not a pressable, which would be the first to take the dialog's focus.
  const backdrop = { onClick: close } as object

  if (position < 0) return null
  const point = snapPoints[position] ?? '50%'
  // In a window 800 high, '50%' gives 400, while a number is taken as it is. The panel's
  // `maxHeight` still limits both.
  const height = typeof point === 'number' ? point : (parseFloat(point) / 100) * windowHeight
  return (
    <Modal transparent visible aria-label={label} onRequestClose={close}>
      <View {...backdrop} style={styles.backdrop} />
      <View
        ref={panel}
        style={[
          styles.panel,
          enableDynamicSizing ? styles.asTallAsContent : { height },
          duration > 0 && entering,
        ]}
      >
        <View {...drag} style={styles.head}>
          <Head />
        </View>
        {enableDynamicSizing ? <SheetView>{children}</SheetView> : children}
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: applyOpacity(backdropColor, backdropOpacity),
  },
  panel: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    maxHeight: '95%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ThemeColors.backgroundPrimary,
    overflow: 'hidden',
  },
  asTallAsContent: { height: 'auto' },
  head: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
})
