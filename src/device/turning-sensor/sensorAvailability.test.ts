import { renderHook } from '@testing-library/react-native'

import { useTurningHeading } from '.'

const { default: Sensor } = jest.requireActual('react-native-reanimated/lib/module/Sensor')

test('who stands still learns of the rotation sensor, too: nothing else draws the rider anew', () => {
  jest.spyOn(Sensor.prototype, 'register').mockReturnValue(true)
  const { result } = renderHook(() => useTurningHeading(true))
  expect(result.current.isSensorAvailable).toBe(true)
})
