import { screenReader } from '@/device/screen-reader'

import { AccessibilityFocusHelperClass } from './AccessibilityFocusHelper'

const element = (name: string) => ({ current: { name } as object | null })

let focused: object[]
let memory: AccessibilityFocusHelperClass
beforeEach(() => {
  focused = []
  memory = new AccessibilityFocusHelperClass()
  jest.spyOn(screenReader, 'focus').mockImplementation((target) => void focused.push(target))
})

test('coming back focuses the control that opened the other screen, once', () => {
  const [heading, control, otherHeading] = [element('A'), element('go'), element('B')]
  memory.setScreen('A')
  memory.setDefault(heading)
  memory.refocus()
  memory.setFocus(control)

  memory.setScreen('B')
  memory.setDefault(otherHeading)
  memory.refocus()

  memory.clearScreen('B')
  memory.setScreen('A')
  memory.refocus()
  memory.refocus()
  expect(focused).toEqual([heading, otherHeading, control, heading].map(({ current }) => current))
})

test('a control that has gone leaves the focus to the heading', () => {
  const [heading, control] = [element('heading'), element('control')]
  memory.setScreen('A')
  memory.setDefault(heading)
  memory.setFocus(control)
  control.current = null
  memory.refocus()
  expect(focused).toEqual([heading.current])
})

test('what registers before any screen is there belongs to the first one', () => {
  const heading = element('heading')
  memory.setDefault(heading)
  memory.refocus()
  expect(focused).toEqual([])
  memory.setScreen('first')
  memory.refocus()
  expect(focused).toEqual([heading.current])
})
