/*
 * Checks what the native sheet adds to the library's: the back button, the closing when its screen
 * is covered, the keyboard and the sizing by content. The library is replaced by its mock, so the
 * tests play its part by calling `onChange` themselves, and spy on the mocked modal's prototype to
 * see what the sheet asks of it.
 */
import { BottomSheetModal, BottomSheetView } from '@gorhom/bottom-sheet'
import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { BackHandler, Keyboard } from 'react-native'

import { SheetModal } from './SheetModal'
import type { SheetHandle } from './sheetModal.types'
import { InFrontContext } from '../accessibility/InFrontContext'

jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('@gorhom/bottom-sheet/mock'))

test('going back closes an open sheet before it leaves the screen', () => {
  // Holds the listeners registered at the moment, so its size shows whether the sheet is taking
  // the back button.
  const listeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>()
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener)
    return { remove: () => listeners.delete(listener) }
  })
  const close = jest.spyOn(BottomSheetModal.prototype, 'close')
  render(<SheetModal snapPoints={['50%']} handleComponent={() => null} />)
  // Index 0 reports an open sheet and -1 a closed one. `act` lets the effect that adds or removes
  // the listener run before the next check.
  const moveTo = (index: number) =>
    act(() => screen.UNSAFE_getByType(BottomSheetModal).props.onChange(index, 0, 0))
  expect(listeners.size).toBe(0)

  moveTo(0)
  // Returning true tells React Native that the press is handled, so it goes no further.
  expect([...listeners].map((listener) => listener({} as never))).toEqual([true])
  expect(close).toHaveBeenCalledTimes(1)
  moveTo(-1)
  expect(listeners.size).toBe(0)
})

test('a sheet closes when another screen covers its own', () => {
  const close = jest.spyOn(BottomSheetModal.prototype, 'forceClose')
  const draw = (isInFront: boolean) => (
    <InFrontContext.Provider value={isInFront}>
      <SheetModal snapPoints={['50%']} handleComponent={() => null} />
    </InFrontContext.Provider>
  )
  const { rerender } = render(draw(true))
  expect(close).not.toHaveBeenCalled()
  rerender(draw(false))
  expect(close).toHaveBeenCalledTimes(1)
})

test('the keyboard of a field below makes way for the sheet', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss')
  const sheet = createRef<SheetHandle>()
  render(<SheetModal ref={sheet} snapPoints={['50%']} handleComponent={() => null} />)
  sheet.current?.present()
  expect(dismiss).toHaveBeenCalledTimes(1)
})

test('a sheet as tall as its content has it measured, and rests nowhere else', () => {
  render(<SheetModal enableDynamicSizing snapPoints={['50%']} handleComponent={() => null} />)
  expect(screen.UNSAFE_getByType(BottomSheetModal).props.snapPoints).toBeUndefined()
  expect(screen.UNSAFE_getByType(BottomSheetView)).toBeTruthy()
})
