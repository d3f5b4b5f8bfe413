import { Agency, World } from '../core/World'
import { places, townEdge } from '../town'
import { addFavorite } from './builders/favorite'
import { addAgency } from './builders/organization'
import { addCard, addCardType } from './builders/payment'
import { addRider } from './builders/rider'
import { addService, addZone } from './builders/service'
import { addStop } from './builders/stop'
import { addVehicle } from './builders/vehicle'

/** The town's own transit agency: one service for the whole town, with stops and three buses. */
export function addFerrowTransit(world: World): Agency {
  const agency = addAgency(
    world,
    { name: 'Ferrow Transit', color: '#0062FF' },
    { signIn: { testLogin: { username: 'reviewer', password: 'ferrow' } } },
  )
  addCardType(world, agency)
  const service = addService(world, agency, {
    name: 'Ferrow Flex',
    description: 'Shared rides from door to door, anywhere in town.',
  })
  const town = addZone(world, agency, townEdge(1.04), { serviceId: service.id, name: 'Ferrow' })

  for (const place of places) {
    if (place.kind === 'transit') {
      addStop(world, agency, place, town, {
        icon: 'train',
        importance: 1,
        imageUrl: '/sandbox/guide/1',
      })
    }
    if (place.kind === 'health') addStop(world, agency, place, town, { icon: 'heart' })
    if (place.kind === 'learning') addStop(world, agency, place, town, { icon: 'graduation-cap' })
    if (place.kind === 'leisure') addStop(world, agency, place, town)
  }
  addVehicle(world, agency, {
    licensePlate: 'FT 201',
    make: 'Norvik',
    model: 'Metro',
    color: 'Blue',
  })
  addVehicle(world, agency, {
    licensePlate: 'FT 202',
    make: 'Norvik',
    model: 'Metro',
    color: 'Blue',
  })
  addVehicle(world, agency, {
    licensePlate: 'FT 203',
    make: 'Aldera',
    model: 'City',
    color: 'White',
  })
  return agency
}

/** A small neighbour, which serves the villages in the hills and the way into town. */
export function addAlderHills(world: World, region?: string): Agency {
  const agency = addAgency(
    world,
    { name: 'Alder Hills Connect', color: '#2B8F7B', phoneNumber: '+15145550170' },
    { region },
  )
  addCardType(world, agency)
  const service = addService(world, agency, { name: 'Alder Hills Connect' })
  const hills = [
    [-900, 1500],
    [2300, 900],
    [4200, 2100],
    [3600, 4300],
    [900, 4700],
    [-700, 3300],
  ] as const
  addZone(world, agency, hills, { serviceId: service.id, name: 'Alder Hills' })
  addVehicle(world, agency, {
    licensePlate: 'AH 11',
    make: 'Aldera',
    model: 'City',
    color: 'Green',
  })
  return agency
}

/** The rider of all examples, known by phone number and e-mail address. */
export function addRobin(world: World, agency: Agency) {
  const rider = addRider(world, agency, {
    firstName: 'Robin',
    lastName: 'Hale',
    phoneNumber: '+15145550123',
    isPhoneNumberVerified: true,
    email: 'robin@example.org',
    isEmailVerified: true,
    notificationPreference: ['trip'],
  })
  const [cardType] = agency.paymentMethodTypes.all
  if (cardType) addCard(world, agency, rider, cardType)

  const pointOf = (name: string) => places.find((place) => place.name === name)!.point
  addFavorite(world, agency, rider, pointOf('Westside Gym'), {
    type: 'gym',
    name: 'Westside Gym',
    locationNotes: 'At the side door',
  })
  addFavorite(world, agency, rider, pointOf('Ferrow College'), { type: 'work', name: 'Work' })
  addFavorite(world, agency, rider, pointOf('Community Centre'), { type: 'home', name: 'Home' })
  return rider
}
