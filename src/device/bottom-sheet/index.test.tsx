/*
 * Checks the phones' sheet on three points: the space its content ends with, the movements
 * `useSheet` hands out, and the scrolling that keeps a focused field in sight. The library's hooks
 * are mocked, so each test decides what sheet or layout state the components see. Measurements and
 * refs are supplied by hand, as nothing is really laid out here.
 */
import { BottomSheetScrollView, useBottomSheet, useBottomSheetInternal } from '@gorhom/bottom-sheet'
import { act, render, renderHook, screen } from '@testing-library/react-native'
import { TextInput } from 'react-native'
import * as insets from 'react-native-safe-area-context'

import { BottomSheet, SheetScrollView, SheetView, useSheet } from '.'
import { useLiveNumber } from '../live-number'

jest.mock('@gorhom/bottom-sheet', () => ({
  __esModule: true,
  ...jest.requireActual<object>('@gorhom/bottom-sheet'),
  useBottomSheet: jest.fn(),
  useBottomSheetInternal: jest.fn(),
  BottomSheetScrollView: () => null,
}))

function Sheet({ style }: { style: object }) {
  const position = useLiveNumber(0)
  return (
    <BottomSheet snapPoints={['50%']} animatedPosition={position} handleComponent={() => null}>
      <SheetView testID="content" style={style} />
    </BottomSheet>
  )
}

it.each([
  ['clear of the phone’s own bar', { padding: 16 }, 34],
  ['where it wants to', { paddingBottom: 8 }, 8],
])('ends its content %s', async (_where, style, paddingBottom) => {
  // With a lower inset of 34, a style that only has `padding` gets max(34, 16) = 34, while an
  // explicit `paddingBottom` of 8 is kept.
  jest
    .spyOn(insets, 'useSafeAreaInsets')
    .mockReturnValue({ top: 47, right: 0, bottom: 34, left: 0 })
  render(<Sheet style={style} />)
  await act(async () => undefined)
  expect(screen.getByTestId('content')).toHaveStyle({ paddingBottom })
})

it.each(['expand', 'collapse', 'close'] as const)('can %s at a press', (name) => {
  const move = jest.fn()
  jest.mocked(useBottomSheet).mockReturnValue({ [name]: move } as never)
  const onPress: (event: object) => void = renderHook(useSheet).result.current[name]
  // Passes an event as a press would; the empty `toHaveBeenCalledWith()` then fails if that event
  // reaches the library's function.
  onPress({ nativeEvent: {} })
  expect(move).toHaveBeenCalledWith()
})

// The room is 180 - 90 = 90. A field at 120 needs 120 + 60 + 8 - 90 = 98 of scrolling; one at 20
// gives -2, so nothing moves.
it.each([
  ['above the footer', 120, [[{ y: 98, animated: false }]]],
  ['not at all where it is in sight', 20, []],
])('scrolls what is typed into %s when the keyboard takes room', async (_where, top, scrolls) => {
  const layoutState = { get: () => ({ footerHeight: 90 }), modify: () => undefined }
  jest.mocked(useBottomSheetInternal).mockReturnValue({ animatedLayoutState: layoutState } as never)
  const measureLayout = (_content: object, tell: (...place: number[]) => void) =>
    tell(16, top, 288, 60)
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ measureLayout } as never)
  render(
    <BottomSheet
      snapPoints={['50%']}
      animatedPosition={{ get: () => 0 }}
      handleComponent={() => null}
      footerComponent={() => null}
    >
      <SheetScrollView />
    </BottomSheet>,
  )
  await act(async () => undefined)

  const { ref, innerViewRef, onLayout } = screen.UNSAFE_getByType(BottomSheetScrollView).props
  const scrollTo = jest.fn()
  // The mocked scroll view renders nothing and attaches no refs, so both must be filled before
  // `onLayout` runs.
  ref.current = { scrollTo }
  innerViewRef.current = {}
  onLayout({ nativeEvent: { layout: { height: 180 } } })
  expect(scrollTo.mock.calls).toEqual(scrolls)
})
