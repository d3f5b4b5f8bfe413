/*
 * Lets the script of a rarely shown picture fail on its first load and then succeed, and expects
 * SvgIconWrapper to show the picture in the end instead of throwing.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'

import { SvgIcon } from './SvgIcon'
import { SvgIconWrapper } from './SvgIconWrapper'

const mockPicture = () => <Text>Picture</Text>
let mockIsLost = true
// Jest lifts this call above the imports, but the factory runs only when the module is asked for,
// so it reads the flag as it stands then.
jest.mock('./RarePicture', () => {
  if (mockIsLost) throw new Error('Loading module failed')
  return { RarePicture: mockPicture }
})

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a picture whose script got lost on the way costs no screen, and comes later', async () => {
  render(<SvgIconWrapper icon={SvgIcon.VisaLogo} heightFixed={20} widthFixed={30} />)
  await jest.advanceTimersByTimeAsync(1000)
  mockIsLost = false
  expect(await screen.findByText('Picture')).toBeTruthy()
})
