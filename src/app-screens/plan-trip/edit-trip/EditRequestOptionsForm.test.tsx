import { act, fireEvent, renderRouter, screen, waitFor } from 'expo-router/testing-library'

import { queryClient } from '@/app-core/queries/queryClient'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { showAlert } from '@/device/alert'
import { screenReader } from '@/device/screen-reader'
import { QueryStack } from '@/testing/QueryStack'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { EditTripRiderOptionsScreen } from './EditTripRiderOptionsScreen'
import { ServiceStore } from '../stores/ServiceStore'

jest.mock('@/device/alert')

const platform = startPlatform({ world: 'ride-arriving-in-4-minutes' })
const { agency } = signIn(platform)
const ride = agency.requests.all.at(-1)!
const path = `/v1/requests/${ride.id}`

const Edit = () => <EditTripRiderOptionsScreen requestId={ride.id} serviceId={ride.serviceId!} />

const step = (direction: 'increment' | 'decrement', type = /^Adult/) =>
  fireEvent(screen.getByLabelText(type), 'accessibilityAction', {
    nativeEvent: { actionName: direction },
  })
const confirm = async () =>
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm Riders', busy: false }))

const announce = jest.spyOn(screenReader, 'announce')
const hear = (text: RegExp) =>
  waitFor(() => expect(announce).toHaveBeenLastCalledWith(expect.stringMatching(text)), {
    timeout: 3000,
  })

test('who takes back a change that came late reads that it stands, and can then change it back', async () => {
  await Promise.all([PaymentMethodStore.fetchPaymentMethods(), ServiceStore.update()])
  renderRouter({ _layout: QueryStack, index: () => null, edit: Edit }, { initialUrl: '/edit' })
  await screen.findByLabelText(/^Adult/)
  step('increment')
  await screen.findByText(/more/)
  await hear(/more/)
  // This time its fare is known as soon as the number.
  step('increment')
  step('decrement')
  await hear(/^2$/)
  await hear(/more/)
  await platform.spoil({ kind: 'error', status: 500, method: 'PATCH', path, times: 1 })
  await confirm()
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1))
  const fare = { ...ride.fare, total: 550 }
  agency.requests.change(ride, { riders: [{ type: 'adult', count: 2 }], fare })

  step('decrement')
  await confirm()
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(2))
  expect(jest.mocked(showAlert).mock.lastCall?.[1]).toMatch(/earlier attempt did go through/)

  await screen.findByText(/less/)
  await confirm()
  await waitFor(() => expect(ride.riders).toEqual([{ type: 'adult', count: 1 }]))
})

test('who was counted before it was known that the service doesn’t take them can be taken back', async () => {
  await ServiceStore.update()
  renderRouter({ _layout: QueryStack, index: () => null, edit: Edit }, { initialUrl: '/edit' })
  await screen.findByLabelText(/^Senior/)
  step('increment', /^Senior/)
  agency.services.get(ride.serviceId!)!.riderTypes = ['adult']
  await act(() => ServiceStore.update())
  expect(screen.queryByLabelText(/^Child/)).not.toBeOnTheScreen()
  step('decrement', /^Senior/)
  expect(screen.queryByLabelText(/^Senior/)).not.toBeOnTheScreen()
})

test.each([
  ['takes them no more', { riderTypes: ['adult' as const] }],
  ['has ended', { status: 'disabled' as const }],
])('who is booked can be taken back also when the service %s', async (_case, change) => {
  const service = agency.services.get(ride.serviceId!)
  const before = { ...service }
  agency.services.change(service, change)
  agency.requests.change(ride, {
    riders: [...ride.riders!, { type: 'senior', count: 1 }],
    fare: { ...ride.fare, total: 550 },
  })
  queryClient.clear()
  await ServiceStore.update()
  renderRouter({ _layout: QueryStack, index: () => null, edit: Edit }, { initialUrl: '/edit' })
  await screen.findByLabelText(/^Senior/)
  step('decrement', /^Senior/)
  await screen.findByText(/less/)
  await confirm()
  await waitFor(() => expect(ride.riders).toEqual([{ type: 'adult', count: 1 }]))
  agency.services.change(service, before)
})
