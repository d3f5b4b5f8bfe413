/*
 * Wraps the device's sheet and adds content on its top edge, opening for screen readers and a
 * return after the keyboard. The sheet and the content above it share one live position, which is
 * the caller's if one is given. A single inner ref serves both hooks and the caller's ref.
 * Movements of the sheet are noted for the keyboard first and then passed on to the caller.
 */
import { useIsFocused } from 'expo-router'
import {
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  type ComponentType,
  type ReactNode,
} from 'react'
import { useWindowDimensions } from 'react-native'

import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { BottomSheet } from '@/device/bottom-sheet'
import type {
  BottomSheetProps,
  SheetControl,
  SheetHandleProps,
  SnapPoints,
} from '@/device/bottom-sheet/types'
import { useLiveNumber } from '@/device/live-number'
import type { LiveNumber } from '@/device/live-number/types'
import { screenReader } from '@/device/screen-reader'

import { BottomSheetHandleWithoutLabel } from './BottomSheetHandleWithoutLabel'
import { dynamicContentLimit } from './dynamicContentLimit'
import { TopOfSheet } from './TopOfSheet'
import { useReturnAfterKeyboard } from './useReturnAfterKeyboard'

export const AccessibleBottomSheetPosition = { Initial: 0, Top: 1 } as const

export type AccessibleBottomSheetProps = Omit<
  BottomSheetProps,
  'snapPoints' | 'handleComponent' | 'animatedPosition' | 'onChange'
> & {
  snapPoints?: SnapPoints | LiveNumber<SnapPoints>
  disableMaxDynamicContentSize?: boolean
  /** Rides on the sheet's top edge. */
  topOfSheetContent?: ReactNode
  /** Null draws no handle. */
  HandleComponent?: ComponentType<SheetHandleProps> | null
  onChangePosition?: (index: number) => void
  /** Kept at the sheet's top edge, in points from the top of the window. */
  animatedHeight?: LiveNumber
}

/**
 * One shared array, so that the default doesn't change identity and undo the memo on each render.
 */
const noPoints: SnapPoints = []
const NoHandle = () => null

/**
 * A sheet whose elements screen readers reach one by one, and which opens fully for them. Without
 * a height to take it isn't there.
 */
export function AccessibleBottomSheet({
  ref,
  snapPoints = noPoints,
  index = AccessibleBottomSheetPosition.Initial,
  enableDynamicSizing = false,
  maxDynamicContentSize,
  disableMaxDynamicContentSize = false,
  topOfSheetContent,
  HandleComponent = BottomSheetHandleWithoutLabel,
  onChangePosition,
  onAnimate,
  animatedHeight,
  animatedIndex,
  keyboardBlurBehavior = 'restore',
  backgroundStyle = { backgroundColor: ThemeColors.backgroundPrimary },
  ...rest
}: AccessibleBottomSheetProps) {
  const windowHeight = useWindowDimensions().height
  // Both live numbers are created even if the caller brings its own, since hooks can't be called
  // conditionally. The position starts at the window's height, which is its lower edge, so content
  // on the sheet begins out of sight.
  const ownHeight = useLiveNumber(windowHeight)
  const ownIndex = useLiveNumber(index)
  const position = animatedHeight ?? ownHeight
  const shownIndex = animatedIndex ?? ownIndex
  // Plain snap points are an array and have no get, which tells them from a live number.
  const points = useMemo(() => ('get' in snapPoints ? snapPoints.get() : snapPoints), [snapPoints])

  const sheet = useRef<SheetControl>(null)
  // The caller gets the same control that the hooks here use. It is null while no sheet is drawn.
  useImperativeHandle(ref, () => sheet.current as SheetControl)
  useOpenForScreenReader(sheet)
  const noteMovement = useReturnAfterKeyboard({
    isEnabled: keyboardBlurBehavior === 'restore',
    isInSight: useIsFocused(),
    startIndex: index,
    animatedIndex: shownIndex,
    sheet,
  })

  // Stands after the hooks, so that their order stays the same when points come or go. A sheet
  // sized by its content needs no points.
  if (!enableDynamicSizing && points.length === 0) return null
  // The caller's limit wins over the computed one. Either is passed on only with dynamic sizing,
  // and not if the limit is disabled.
  const limit = maxDynamicContentSize ?? dynamicContentLimit(points, windowHeight)
  return (
    <>
      {topOfSheetContent ? <TopOfSheet position={position}>{topOfSheetContent}</TopOfSheet> : null}
      <BottomSheet
        {...rest}
        ref={sheet}
        snapPoints={points}
        index={index}
        enableDynamicSizing={enableDynamicSizing}
        maxDynamicContentSize={
          enableDynamicSizing && !disableMaxDynamicContentSize ? limit : undefined
        }
        animatedPosition={position}
        animatedIndex={shownIndex}
        keyboardBehavior={rest.keyboardBehavior ?? 'extend'}
        keyboardBlurBehavior={keyboardBlurBehavior}
        onChange={onChangePosition}
        onAnimate={(...movement) => {
          // Noted before the caller's handler runs, so the keyboard's return doesn't depend on
          // what that handler does.
          noteMovement(movement[0], movement[1])
          onAnimate?.(...movement)
        }}
        handleComponent={HandleComponent ?? NoHandle}
        backgroundStyle={backgroundStyle}
      />
    </>
  )
}

function useOpenForScreenReader(sheet: React.RefObject<SheetControl | null>) {
  useEffect(() => {
    // The sheet may not be drawn when this runs, in which case nothing happens.
    const adapt = (isOn: boolean) => (isOn ? sheet.current?.expand() : sheet.current?.collapse())
    let isMounted = true
    // At the start only a running reader has an effect: without one the sheet stays at its given
    // index instead of collapsing. Later changes go both ways. The answer comes asynchronously and
    // is ignored after unmounting.
    void screenReader.isEnabled().then((isOn) => isOn && isMounted && adapt(true))
    const stop = screenReader.onChange(adapt)
    return () => {
      isMounted = false
      stop()
    }
  }, [sheet])
}
