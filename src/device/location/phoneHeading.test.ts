import { getHeadingAsync } from 'expo-location'

import { deviceLocation } from '.'

jest.mock('expo-location', () => ({ getHeadingAsync: jest.fn() }))

test('who asks for the compass while it is read gets the same answer, and later a new one', async () => {
  // As Android does: a new question leaves the one before without an answer.
  let answer: (heading: object) => void = () => undefined
  jest
    .mocked(getHeadingAsync)
    .mockImplementation(() => new Promise((resolve) => (answer = resolve as typeof answer)))
  const both = Promise.all([deviceLocation.getHeading(), deviceLocation.getHeading()])
  answer({ trueHeading: 40 })
  expect(await both).toEqual([{ trueHeading: 40 }, { trueHeading: 40 }])

  const later = deviceLocation.getHeading()
  answer({ trueHeading: 80 })
  expect(await later).toEqual({ trueHeading: 80 })
})
