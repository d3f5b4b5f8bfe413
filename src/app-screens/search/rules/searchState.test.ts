import { buildPoint } from '@quillon/geometry/geoJson'

import type { LocationSuggestion } from './LocationSuggestion'
import { changeSearch, openSearch, type SearchAction } from './searchState'
import { getChosenEnd } from './tripEnds'

const place = (name: string): LocationSuggestion => ({
  type: 'stop',
  key: name,
  name,
  location: buildPoint(8, 47),
})
const home = {
  pickupName: 'Home',
  pickupAddress: '1 Main Street',
  pickupLat: 47,
  pickupLng: 8,
  pickupNotes: 'Side door',
}
const gym = { dropoffAddress: '2 Gym Lane', dropoffLat: 47.1, dropoffLng: 8.1 }
const here = { pickupAddress: 'Current location', pickupLat: 47, pickupLng: 8 }

const run = (params: Parameters<typeof openSearch>[0], ...actions: SearchAction[]) =>
  actions.reduce(changeSearch, openSearch(params))

const choose = (name: string): SearchAction => ({ do: 'choose', choice: place(name) })
const type = (end: 'origin' | 'destination', text: string): SearchAction => ({
  do: 'type',
  type: end,
  text,
})
const turnTo = (end: 'origin' | 'destination'): SearchAction => ({ do: 'search', type: end })
const swap: SearchAction = { do: 'swap' }

test.each<[what: string, state: ReturnType<typeof run>, shown: string]>([
  ['an open end is searched first', run(home), '1 Main Street > [] ?'],
  ['the last open end completes the trip', run(home, choose('Pool')), '1 Main Street > [Pool] !'],
  ['another end is still open', run({}, choose('Pool')), 'Pool > [] ?'],
  [
    'what was typed but never picked is forgotten with the field',
    run({ ...home, ...gym }, type('origin', 'poo'), turnTo('destination')),
    '1 Main Street > [2 Gym Lane] ?',
  ],
  ['an emptied field has no place', run(home, type('origin', '')), '[] >  ?'],
  [
    'typing holds a trip back that is about to go on',
    run(home, choose('Pool'), type('destination', 'Poo')),
    '1 Main Street > [Poo] ?',
  ],
  [
    'so does a look at the other end',
    run(home, choose('Pool'), turnTo('origin')),
    '[1 Main Street] > Pool ?',
  ],
  ['ends change places', run({ ...home, ...gym }, swap), '[2 Gym Lane] > 1 Main Street ?'],
  ['a single end leaves the other to be searched', run(home, swap), '[] > 1 Main Street ?'],
  ['without any end the other is searched', run({}, swap), ' > [] ?'],
  ['a swap goes on by no means', run(home, choose('Pool'), swap), '[Pool] > 1 Main Street ?'],
])('%s', (_, { origin, destination, searchType, isSubmitPending }, shown) => {
  const mark = (end: string, text: string) => (end === searchType ? `[${text}]` : text)
  const ends = `${mark('origin', origin.text)} > ${mark('destination', destination.text)}`
  expect(`${ends} ${isSubmitPending ? '!' : '?'}`).toBe(shown)
})

test('what the trip knows of an end goes with it, and ends with it', () => {
  const swapped = run(home, swap)
  expect(getChosenEnd(swapped.destination.choice)).toMatchObject({
    name: 'Home',
    notes: 'Side door',
  })
  const { choice } = run(home, turnTo('origin'), choose('Pool')).origin
  expect(getChosenEnd(choice)).toMatchObject({ name: undefined, notes: undefined })
})

test('the rider’s address is taken only by the end that still is where the rider is', () => {
  const unnamed = openSearch(here).origin.choice!
  const name: SearchAction = { do: 'name', unnamed, address: '3 Hill Road' }
  const open = { ...openSearch(here), origin: { text: unnamed.name, choice: unnamed } }
  const after = (...actions: SearchAction[]) => [...actions, name].reduce(changeSearch, open)

  expect(after().origin.text).toBe('3 Hill Road')
  expect(after(swap).destination.text).toBe('3 Hill Road')
  expect(after(turnTo('origin'), choose('Pool')).origin.text).toBe('Pool')
  const typing = after(type('origin', 'Po')).origin
  expect([typing.text, typing.choice?.name]).toEqual(['Po', '3 Hill Road'])
})
