import type { RiderMeResponse } from '@quillon/api-client/records/rider'

import { addCase } from './builders/case'
import { addFavorite } from './builders/favorite'
import { addCard } from './builders/payment'
import { addZone } from './builders/service'
import { addStop } from './builders/stop'
import type { Agency, World } from '../core/World'
import { toPosition } from '../town'
import type { Metres } from '../town/plane'

const hour = 60 * 60
const zoneSpacing = 4000

const times = <Item>(count: number, build: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => build(index))

/** A point of an outline or of a spiral. */
const around = ([x, y]: Metres, angle: number, radius: number): Metres => [
  x + Math.cos(angle) * radius,
  y + Math.sin(angle) * radius,
]

/** 60 zones of 2,000 corners around the town, each with 50 stops and 5 bus lines to the east. */
export function addRegion(world: World, agency: Agency) {
  const { id: serviceId } = agency.services.all[0]!
  times(60, (index) => {
    const name = `District ${index + 1}`
    const middle: Metres = [
      ((index % 10) - 4.5) * zoneSpacing,
      (Math.floor(index / 10) - 2.5) * zoneSpacing,
    ]
    const outline = times(2000, (corner) => {
      const angle = (corner / 2000) * 2 * Math.PI
      return around(middle, angle, 1800 + 60 * Math.sin(angle * 40))
    })
    const zone = addZone(world, agency, outline, { serviceId, name })
    times(50, (stop) =>
      addStop(
        world,
        agency,
        { name: `${name}, stop ${stop + 1}`, point: around(middle, stop * 2.4, 240 * stop ** 0.5) },
        zone,
      ),
    )
    times(5, (line) => {
      const number = 100 + index * 5 + line
      const [west, y] = [middle[0], middle[1] + (line - 2) * 900]
      agency.busWays.push({
        id: `ferrow:${number}`,
        shortName: String(number),
        longName: `${name} – East`,
        color: ['1D4ED8', 'B45309', '047857', 'BE185D', '6D28D9'][line]!,
        textColor: 'FFFFFF',
        path: times(400, (point) =>
          toPosition([west + point * 20, y + 200 * Math.sin(point / 30 + number)]),
        ),
      })
    })
  })
}

/** 60 favourite places, 300 cases and 45 cards: a rider of many years. */
export function addManyYears(world: World, agency: Agency, rider: RiderMeResponse) {
  const [cardType] = agency.paymentMethodTypes.all
  times(60, (index) =>
    addFavorite(world, agency, rider, around([0, 250], index * 2.4, 200 * index ** 0.5), {
      name: `Friend ${index + 1}`,
    }),
  )
  times(300, (index) =>
    addCase(world, agency, rider, {
      type: { name: ['Lost item', 'Praise', 'Application for reduced fares'][index % 3]! },
      status: { label: index < 5 ? 'In progress' : 'Closed', theme: index < 5 ? 'blue' : 'gray' },
      age: index * 70 * hour,
    }),
  )
  times(45, (index) =>
    addCard(world, agency, rider, cardType!, {
      default: false,
      last4Digits: String(5000 + index),
    }),
  )
}
