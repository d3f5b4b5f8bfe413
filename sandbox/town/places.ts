/*
 * Lists the town's destinations as named points that can be searched for, travelled to and drawn
 * on the map. Each is written as a grid cell and bent into metres once, on load, so a place stays
 * beside its street when the grid's curves change. Fractions put it inside a block: 16.3 is a
 * little east of column 16.
 */
import { bend, type Cell } from './plan'
import type { Metres } from './plane'

/**
 * The map style keeps a colour for each of these and builds its place layers from that list, so a
 * kind missing there would have neither dot nor name.
 */
export type PlaceKind = 'transit' | 'health' | 'learning' | 'shop' | 'food' | 'leisure' | 'public'

/**
 * `point` is in metres from the town's centre, not longitude and latitude; use `toPosition` before
 * handing it to the map.
 */
export type Place = { id: string; name: string; kind: PlaceKind; point: Metres }

/**
 * The id comes from the name alone, so names must differ and renaming a place changes its id. Each
 * run of characters other than a to z becomes one hyphen, accented letters included: "Quay Café"
 * gives "quay-caf-".
 */
const place = (name: string, kind: PlaceKind, cell: Cell): Place => ({
  id: name.toLowerCase().replace(/[^a-z]+/g, '-'),
  name,
  kind,
  point: bend(cell),
})

/** What people of the town want to go to, and what the map names. */
export const places: readonly Place[] = [
  place('Ferrow Station', 'transit', [16.3, 20.25]),
  place('Harbour Ferry Terminal', 'transit', [17.3, 2.6]),
  place('Eastgate Park and Ride', 'transit', [28.25, 12.3]),
  place('Lakeside Hospital', 'health', [20, 8]),
  place('King Street Clinic', 'health', [14.4, 12.2]),
  place('Westgate Medical Centre', 'health', [3.3, 12.75]),
  place('Main Street Pharmacy', 'health', [15.8, 9.6]),
  place('Hillcrest Dental', 'health', [21.7, 24.75]),
  place('Ferrow High School', 'learning', [24, 21]),
  place('Riverside School', 'learning', [7, 10.5]),
  place('Ferrow College', 'learning', [14, 23]),
  place('Town Library', 'learning', [17.5, 17.2]),
  place('Orchard Centre', 'shop', [27, 13]),
  place('Market Hall', 'shop', [17.25, 13.3]),
  place('Corner Grocery', 'shop', [12.3, 8.7]),
  place('Westgate Market', 'shop', [3.7, 18.7]),
  place('Harbour Books', 'shop', [16.25, 6.6]),
  place('Millers Hardware', 'shop', [10.25, 14.4]),
  place('Summit Grocery', 'shop', [17.7, 25.25]),
  place('Green Basket', 'shop', [22.25, 11.3]),
  place('Quay Café', 'food', [14.75, 5.3]),
  place('Station Bakery', 'food', [15.75, 18.75]),
  place('The Copper Kettle', 'food', [18.3, 12.25]),
  place('Noodle House', 'food', [16.25, 14.6]),
  place('Lighthouse Grill', 'food', [21.4, 4.75]),
  place('Orchard Pizza', 'food', [22.3, 18.7]),
  place('Mill Road Diner', 'food', [9.75, 18.3]),
  place('Lakeside Pool', 'leisure', [24.3, 5.3]),
  place('Ferrow Museum', 'leisure', [19.3, 16.25]),
  place('Lantern Theatre', 'leisure', [17.7, 8.3]),
  place('Sports Arena', 'leisure', [6.3, 20.75]),
  place('Orchard Cinema', 'leisure', [26.2, 11.75]),
  place('Westside Gym', 'leisure', [7.4, 12.3]),
  place('Town Hall', 'public', [16.7, 16.3]),
  place('Post Office', 'public', [18.25, 11.4]),
  place('Community Centre', 'public', [21.3, 14.3]),
  place('Seniors Club', 'public', [11.6, 15.7]),
  place('Chapel Avenue Church', 'public', [18.7, 10.25]),
  place('Fire Station', 'public', [12.4, 18.75]),
  place('Courthouse', 'public', [15.3, 12.7]),
]
