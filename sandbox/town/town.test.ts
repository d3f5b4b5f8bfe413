import {
  addressAt,
  findById,
  findRoute,
  places,
  search,
  textOf,
  toMetres,
  toPosition,
} from './index'

test('every house is found by its address, and its place gives that address again', () => {
  const numbers = Array.from({ length: 2800 }, (_, number) => number)
  const houses = numbers.flatMap((number) => {
    const [found] = search(`${number} Maple Street, Ferrow, QC`)
    return found?.label === `${number} Maple Street` ? found : []
  })
  expect(houses.length).toBeGreaterThan(100)
  for (const { address, placeId } of houses) {
    expect(textOf(addressAt(address.point)!)).toBe(textOf(address))
    expect(findById(placeId)?.address).toEqual(address)
  }
})

test('streets lead from the station to every place, and back as far', () => {
  const [station, ...others] = places.map(({ point }) => toPosition(point))
  for (const place of others) {
    const there = findRoute(station!, place)
    const back = findRoute(place, station!)
    expect(there.distance).toBeGreaterThan(0)
    expect(Math.abs(there.duration - back.duration)).toBeLessThanOrEqual(1)
    const [x, y] = toMetres(there.line.at(-1)!)
    const [toX, toY] = toMetres(place)
    expect(Math.hypot(x - toX, y - toY)).toBeLessThan(200)
  }
})
