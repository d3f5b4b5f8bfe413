/*
 * Draws the browser's sheet as a panel with a head, content and an optional footer, and leaves its
 * movement to one `SheetMover`. Layout events report the heights of head, footer and content;
 * together with the snap points and the window's height these become the resting places. A layout
 * effect passes the places and current props to the mover before a later effect opens or adjusts
 * the sheet. Components inside reach the controls, and report their content's height, through a
 * context.
 */
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import {
  FlatList,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type FlatListProps,
  type LayoutChangeEvent,
  type ViewProps,
} from 'react-native'

import { restingPlaces } from './restingPlaces'
import { SheetMover } from './SheetMover'
import type { BottomSheetProps, SheetFooterProps, SheetScrollViewProps, SheetState } from './types'
import { useClearEnd } from './useClearEnd'
import { watchDrags } from './watchDrags'
import { FollowingView, useLiveNumber } from '../live-number'
import type { MovingNumber } from '../live-number/MovingNumber'
import { useReducedMotion } from '../reduced-motion'

const glidingTime = 300

type Sheet = SheetState & { onContentHeight: (height: number) => void }
const SheetContext = createContext<Sheet | null>(null)

/**
 * One shared array, since a fresh `[]` as the default would have the resting places computed anew
 * at every render.
 */
const none: [] = []
const toElement = (view: View | null) => view as unknown as HTMLElement

/** The phones' sheet at a tenth of its weight: the browser scrolls, glides and draws by itself. */
export function BottomSheet(props: BottomSheetProps) {
  const {
    ref,
    snapPoints = none,
    index = 0,
    animateOnMount = true,
    enableDynamicSizing = false,
    maxDynamicContentSize = Infinity,
    animatedPosition,
    handleComponent: Handle,
    footerComponent,
  } = props
  const Footer = footerComponent as React.ComponentType | undefined
  const panel = useRef<View>(null)
  const head = useRef<View>(null)
  const windowHeight = useWindowDimensions().height
  const isMotionReduced = useReducedMotion()

  const ownIndex = useLiveNumber(-1)
  const animatedIndex = (props.animatedIndex ?? ownIndex) as MovingNumber
  // The initializer runs once, so the same mover, and whatever it holds, lasts as long as the
  // component; new props reach it through `setUp`.
  const [sheet] = useState(() => new SheetMover(animatedPosition as MovingNumber))
  useImperativeHandle(ref, () => sheet)

  const [headHeight, setHeadHeight] = useState(0)
  const [measuredFooter, setFooterHeight] = useState(0)
  // A footer that is taken away reports no new layout, so its last measured height must stop
  // counting here.
  const footerHeight = Footer ? measuredFooter : 0
  const [contentHeight, setContentHeight] = useState(0)
  // Stays undefined until content has been measured, so no place is made from the head alone. With
  // a head of 24, content of 500 limited to 400 and a footer of 60, the height is 484.
  const ownHeight =
    enableDynamicSizing && contentHeight
      ? headHeight + Math.min(contentHeight, maxDynamicContentSize) + footerHeight
      : undefined
  const places = useMemo(
    () => restingPlaces(snapPoints, windowHeight, ownHeight),
    [snapPoints, windowHeight, ownHeight],
  )

  // Has no dependency list on purpose: it runs after every render so that the mover sees the
  // latest callbacks and places. As a layout effect it also comes before the effects below that
  // drag, open or adjust the sheet.
  useLayoutEffect(() => {
    sheet.setUp({
      ...props,
      panel: toElement(panel.current),
      places,
      windowHeight,
      animatedIndex,
      glidingTime: isMotionReduced ? 0 : glidingTime,
    })
  })

  useLayoutEffect(
    () => (animatedPosition as MovingNumber).follow(toElement(panel.current), (top) => top),
    [animatedPosition],
  )
  useEffect(() => watchDrags(toElement(panel.current), toElement(head.current), sheet), [sheet])

  /**
   * Keeps the footer at the window's lower edge, and moves it out with a sheet that is lower than
   * the footer.
   */
  const followFooter = useCallback(
    (top: number) => Math.max(0, top + footerHeight - windowHeight),
    [footerHeight, windowHeight],
  )

  const isOpen = useRef(false)
  // Compares places by value: in a window of 800, snap points of "50%" and 600 give the key
  // "400,200", and a new array with the same tops doesn't run the effect again.
  const placesKey = places.join()
  // Waits while there are no places, as with dynamic sizing alone before the content is measured.
  // The first run with places opens the sheet; later ones only adjust it, so that a changed height
  // doesn't send it back to its first index.
  useEffect(() => {
    if (places.length === 0) return
    if (isOpen.current) return sheet.adjust()
    isOpen.current = true
    // Puts the top edge in its place before the mover is called, so the sheet doesn't have to
    // travel there from elsewhere.
    if (!animateOnMount) (animatedPosition as MovingNumber).set(places[index] ?? places[0]!)
    sheet.snapToIndex(Math.min(index, places.length - 1))
    // eslint-disable-next-line react-hooks/exhaustive-deps -- equal places are no change, the rest counts at the start
  }, [placesKey, sheet])

  // Heights are left out, so measuring content doesn't give a new context value and render every
  // consumer again.
  const state = useMemo(
    (): Sheet => ({
      snapToIndex: sheet.snapToIndex,
      snapToPosition: sheet.snapToPosition,
      expand: sheet.expand,
      collapse: sheet.collapse,
      close: sheet.close,
      animatedIndex,
      animatedPosition,
      // Told by every content: that of a screen may be there before the sheet hears that it is to fit it.
      onContentHeight: setContentHeight,
    }),
    [sheet, animatedIndex, animatedPosition],
  )
  return (
    <SheetContext.Provider value={state}>
      <View pointerEvents="box-none" style={styles.window}>
        <View ref={panel} style={[styles.panel, props.style]}>
          <View style={[styles.background, props.backgroundStyle]} />
          <View
            ref={head}
            style={styles.head}
            onLayout={({ nativeEvent }) => setHeadHeight(nativeEvent.layout.height)}
          >
            <Handle />
          </View>
          <View style={[styles.content, { paddingBottom: footerHeight }]}>{props.children}</View>
        </View>
        {Footer && (
          <FollowingView
            number={animatedPosition}
            follow={followFooter}
            style={styles.footer}
            onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          >
            <Footer />
          </FollowingView>
        )}
      </View>
    </SheetContext.Provider>
  )
}

export function useSheet(): SheetState {
  const sheet = useContext(SheetContext)
  if (!sheet) throw new Error('useSheet must be used within a BottomSheet')
  return sheet
}

export function SheetView({ onLayout, ...rest }: ViewProps) {
  // Optional, unlike in `useSheet`: outside a sheet the view still works and simply reports to
  // nobody.
  const onContentHeight = useContext(SheetContext)?.onContentHeight
  const report = useCallback(
    (event: LayoutChangeEvent) => {
      onContentHeight?.(event.nativeEvent.layout.height)
      onLayout?.(event)
    },
    [onContentHeight, onLayout],
  )
  return <View {...rest} style={useClearEnd(rest.style)} onLayout={report} />
}

export function SheetScrollView({ onContentSizeChange, ...rest }: SheetScrollViewProps) {
  const onContentHeight = useContext(SheetContext)?.onContentHeight
  return (
    <ScrollView
      {...rest}
      contentContainerStyle={useClearEnd(rest.contentContainerStyle)}
      onContentSizeChange={(width, height) => {
        // Takes the height of the whole content, not of the visible frame, which the sheet itself
        // limits; the caller's own handler still runs afterwards.
        onContentHeight?.(height)
        onContentSizeChange?.(width, height)
      }}
    />
  )
}

/**
 * Reports no height, so a list adds no resting place under dynamic sizing.
 */
export const SheetFlatList = <Item,>(props: FlatListProps<Item>) => (
  <FlatList {...props} contentContainerStyle={useClearEnd(props.contentContainerStyle)} />
)

export const SheetFooter = (props: SheetFooterProps) => (
  <View {...props} style={useClearEnd(props.style)} />
)

const styles = StyleSheet.create({
  // With "hidden" the browser would still scroll when an element below the edge gets the focus.
  window: { ...StyleSheet.absoluteFill, overflow: 'clip' } as object,
  panel: { position: 'absolute', top: 0, left: 0, right: 0 },
  // Reaches below the window's edge, so that pulling the sheet up shows no gap.
  background: { ...StyleSheet.absoluteFill, bottom: -100 },
  head: { touchAction: 'none', userSelect: 'none' } as object,
  content: { flex: 1, minHeight: 0 },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
})
