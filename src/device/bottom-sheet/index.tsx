import Sheet, {
  BottomSheetFlatList,
  BottomSheetFooter,
  BottomSheetScrollView,
  BottomSheetView,
  useBottomSheet,
  useBottomSheetInternal,
  type BottomSheetBackgroundProps,
  type BottomSheetFooterProps,
} from '@gorhom/bottom-sheet'
import {
  createContext,
  useContext,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
  type ComponentProps,
  type ComponentType,
  type RefObject,
} from 'react'
import {
  TextInput,
  View,
  type FlatList,
  type FlatListProps,
  type ScrollView,
  type ViewProps,
} from 'react-native'

import type { BottomSheetProps, SheetFooterProps, SheetScrollViewProps, SheetState } from './types'
import { useClearEnd } from './useClearEnd'

type LibraryProps = ComponentProps<typeof Sheet>
type FooterRoom = { enableFooterMarginAdjustment: boolean }

/** The library's own is an element that screen readers would stop at. */
const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View pointerEvents="none" style={style} />
)

/** Content makes room for a footer. Without one, the library would take away its space at the end. */
const FooterContext = createContext(false)

export function BottomSheet({
  snapPoints,
  enableDynamicSizing = false,
  ...rest
}: BottomSheetProps) {
  const points = useMemo(() => snapPoints && [...snapPoints], [snapPoints])
  return (
    <FooterContext.Provider value={Boolean(rest.footerComponent)}>
      <Sheet
        // Screen readers reach what stands in it one by one.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        backgroundComponent={Background}
        // Android's keyboard lies over the window, as an iPhone's does: the content has to end above it.
        android_keyboardInputMode="adjustPan"
        {...(rest as unknown as LibraryProps)}
        snapPoints={points}
        enableDynamicSizing={enableDynamicSizing}
      />
    </FooterContext.Provider>
  )
}

/** The library would take the event of a press for settings of the movement, and that ends the app. */
export function useSheet(): SheetState {
  const sheet = useBottomSheet()
  return useMemo(
    () => ({
      ...sheet,
      expand: () => sheet.expand(),
      collapse: () => sheet.collapse(),
      close: () => sheet.close(),
    }),
    [sheet],
  )
}

const Content = BottomSheetView as unknown as ComponentType<ViewProps & FooterRoom>
const ScrollingContent = BottomSheetScrollView as unknown as ComponentType<
  SheetScrollViewProps & FooterRoom
>

const ContentList = BottomSheetFlatList as unknown as typeof FlatList

export const SheetView = (props: ViewProps) => (
  <Content
    enableFooterMarginAdjustment={useContext(FooterContext)}
    {...props}
    style={useClearEnd(props.style)}
  />
)

const fieldMargin = 8

/** What is typed into stays above the footer: phones only know that the keyboard takes room. */
export function SheetScrollView({ ref, onLayout, ...rest }: SheetScrollViewProps) {
  const { animatedLayoutState } = useBottomSheetInternal()
  const hasFooter = useContext(FooterContext)
  const scroller = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const height = useRef(0)
  useImperativeHandle(ref, () => scroller.current as ScrollView)

  const showField = () => {
    if (!content.current) return
    const room = height.current - (hasFooter ? animatedLayoutState.get().footerHeight : 0)
    TextInput.State.currentlyFocusedInput()?.measureLayout(
      content.current,
      (_x, y, _width, own) => {
        const hidden = y + own + fieldMargin - room
        if (hidden > 0) scroller.current?.scrollTo({ y: hidden, animated: false })
      },
    )
  }
  return (
    <ScrollingContent
      enableFooterMarginAdjustment={hasFooter}
      {...rest}
      ref={scroller}
      innerViewRef={content as RefObject<View>}
      onFocus={showField}
      onLayout={(event) => {
        height.current = event.nativeEvent.layout.height
        showField()
        onLayout?.(event)
      }}
      contentContainerStyle={useClearEnd(rest.contentContainerStyle)}
    />
  )
}

export const SheetFlatList = <Item,>(props: FlatListProps<Item>) => (
  <ContentList {...props} contentContainerStyle={useClearEnd(props.contentContainerStyle)} />
)

export function SheetFooter(given: SheetFooterProps) {
  const props = { ...given, style: useClearEnd(given.style) }
  // Only what the sheet draws as its footer is told where that stands.
  return 'animatedFooterPosition' in props ? <FixedFooter {...props} /> : <View {...props} />
}

function FixedFooter({ style, onLayout, children, ...rest }: SheetFooterProps) {
  const { animatedLayoutState } = useBottomSheetInternal()
  // The library would keep this room below the content of every later screen.
  useEffect(
    () => () =>
      animatedLayoutState.modify((state) => {
        'worklet'
        state.footerHeight = 0
        return state
      }),
    [animatedLayoutState],
  )
  return (
    <BottomSheetFooter {...(rest as unknown as BottomSheetFooterProps)}>
      <View style={style} onLayout={onLayout}>
        {children}
      </View>
    </BottomSheetFooter>
  )
}
