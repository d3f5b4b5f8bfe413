import { deviceLocation } from './index.web'

test('a browser’s position is told when the rider has moved, not whenever it wavers', async () => {
  const watchPosition = jest.fn()
  Object.assign(globalThis, { navigator: { geolocation: { watchPosition } } })
  const told = jest.fn()
  const precision = { isHighAccuracy: true, distanceInterval: 5, timeInterval: 5000 }
  await deviceLocation.watchPosition(precision, told, jest.fn())

  const [report] = watchPosition.mock.lastCall!
  const metre = 1 / 111_195
  for (const metres of [0, 3, -3, 6, 4, 12]) {
    const coords = { latitude: 45.36 + metres * metre, longitude: -74.2 }
    report({ coords, timestamp: metres })
  }
  expect(told.mock.calls.map(([{ timestamp }]) => timestamp)).toEqual([0, 6, 12])
})
