import { renderHook } from '@testing-library/react-native'
import { Keyboard } from 'react-native'

import type { SheetControl } from '@/device/bottom-sheet/types'

import { dynamicContentLimit } from './dynamicContentLimit'
import { useReturnAfterKeyboard } from './useReturnAfterKeyboard'

test.each([
  [['27%', '45%'], 800, 160],
  [[160], 800, 160],
  [['45%'], 300, 0],
  [[], 800, undefined],
])('content may fill snap points %j of %i points up to %s', (snapPoints, height, limit) => {
  expect(dynamicContentLimit(snapPoints, height)).toBe(limit)
})

describe('when the keyboard goes', () => {
  const keyboard: Record<string, () => void> = {}
  const sheet = { snapToIndex: jest.fn() } as unknown as SheetControl
  let index = 0

  function open(at: number, isInSight = true) {
    const animatedIndex = { get: () => index }
    const options = {
      isEnabled: true,
      isInSight,
      startIndex: 0,
      animatedIndex,
      sheet: { current: sheet },
    }
    const { result } = renderHook(() => useReturnAfterKeyboard(options))
    index = at
    keyboard.keyboardDidShow!()
    return (to: number) => {
      result.current(index, to)
      index = to
    }
  }

  beforeEach(() => {
    jest.clearAllMocks()
    jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
      keyboard[event] = listener as () => void
      return { remove: jest.fn() } as unknown as ReturnType<typeof Keyboard.addListener>
    })
    jest.spyOn(Keyboard, 'dismiss').mockImplementation(() => undefined)
  })

  test.each([
    [1, 2, [[1]]],
    [1, 1, []],
    [0, 2, [[0]]],
  ])('a sheet that went from %i to %i returns by %j', (from, to, snaps) => {
    const move = open(from)
    move(to)
    keyboard.keyboardDidHide!()
    expect(jest.mocked(sheet.snapToIndex).mock.calls).toEqual(snaps)
  })

  test('a sheet that the rider pulled down stays, and takes the keyboard along', () => {
    const move = open(2)
    move(0)
    keyboard.keyboardDidHide!()
    expect(Keyboard.dismiss).toHaveBeenCalledTimes(1)
    expect(sheet.snapToIndex).not.toHaveBeenCalled()
  })

  test('a covered sheet that moves leaves the keyboard to the screen above it', () => {
    open(2, false)(0)
    expect(Keyboard.dismiss).not.toHaveBeenCalled()
  })
})
