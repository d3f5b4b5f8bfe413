import type { Service } from '@quillon/api-client/records/service'

import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { ServiceStoreClass } from './ServiceStore'

const platform = startPlatform()

test('services, zones and what can be booked follow from one another', async () => {
  const store = new ServiceStoreClass()
  const [agency] = platform.getWorld().agencies
  agency!.organization.featureFlags.push('displayZonesOnRider')
  signIn(platform)
  const [flex] = agency!.services.all
  const add = (fields: Partial<Service>) =>
    agency!.services.add({ ...flex!, ...platform.getWorld().stamp(), ...fields })
  add({ isAvailableToRiderInterface: false })
  add({ endDate: '2020-01-01' })
  Object.assign(flex!, {
    minAdvanceBookingType: 'fixedOffset',
    allowScheduledArriveByBooking: false,
  })

  await store.update()
  expect(store.servicesMap.size).toBe(2)
  expect(store.servicesMap.get(flex!.id)).not.toHaveProperty('name')
  expect([...store.zonesMap.values()]).toMatchObject([{ serviceId: flex!.id, direction: 'any' }])
  expect(store.displayZonesMap.size).toBe(1)
  expect(store).toMatchObject({
    isPoolingEnabled: true,
    isLeaveNowAllowed: false,
    isLeaveAtAllowed: true,
    isArriveByAllowed: false,
  })

  const begun = add({ name: 'Night Ride' })
  platform.requests.length = 0
  await store.learnOf([flex!.id, begun.id])
  expect(store.servicesMap.has(begun.id)).toBe(true)
  await store.learnOf([begun.id, 'elsewhere'])
  await store.learnOf([begun.id, 'elsewhere'])
  expect(platform.requests.filter((asked) => asked.endsWith('/services'))).toHaveLength(2)

  await platform.spoil({ kind: 'error', status: 500 })
  await store.update()
  expect(store.servicesMap.size).toBe(3)
  expect(store.zonesMap.size).toBe(1)
})

test('what was asked for one rider is not shown to the next', async () => {
  const store = new ServiceStoreClass()
  signIn(platform, 0)
  const updating = store.update()
  signIn(platform, 1)
  await updating
  expect(store.servicesMap.size).toBe(0)
})
