/*
 * Answers where shared vehicles can be rented, from the stations that each agency holds. The list
 * keeps those inside a box around a point and cuts them to their basic fields, while the route
 * with an id gives the whole record.
 */
import { z } from 'zod'

import { NotFoundError } from '@quillon/error-types/NotFoundError'
import type {
  GtfsVehicleRentalStation,
  MinimalGtfsVehicleRentalStation,
} from '@quillon/gtfs-client/records'

import { answer } from '../core/answer'
import { wholeList } from '../core/list'
import { latitude, longitude, number } from '../core/query'

/**
 * A distance is never below zero, so a negative span could match no station; it is refused
 * instead. Zero is allowed and keeps only stations exactly on the centre line.
 */
const span = number.pipe(z.number().min(0))

/** Where bicycles, scooters and cars are shared, as the transit-data service tells it. */
export const vehicleRental = [
  answer('GET /gtfs/vehicleRentalStations', {
    query: {
      searchAreaLatitude: latitude,
      searchAreaLongitude: longitude,
      searchAreaLatitudeDelta: span,
      searchAreaLongitudeDelta: span,
    },
    // The deltas are the full height and width of the box, hence the halves: a latitude of 45 with
    // a delta of 0.5 keeps stations from 44.75 to 45.25, edges included.
    reply: ({ agency, query }) =>
      wholeList(
        agency.rentalStations
          .filter(
            (station) =>
              Math.abs(station.latitude - query.searchAreaLatitude) <=
                query.searchAreaLatitudeDelta / 2 &&
              Math.abs(station.longitude - query.searchAreaLongitude) <=
                query.searchAreaLongitudeDelta / 2,
          )
          .map(({ id, name, latitude, longitude, operative }): MinimalGtfsVehicleRentalStation => ({
            id,
            name,
            latitude,
            longitude,
            operative,
          })),
      ),
  }),

  answer('GET /gtfs/vehicleRentalStations/:id', {
    reply({ agency, params }): GtfsVehicleRentalStation {
      const station = agency.rentalStations.find(({ id }) => id === params.id)
      if (!station) throw new NotFoundError('other', { metadata: params })
      return station
    },
  }),
]
