import { act, renderHook, waitFor } from '@testing-library/react-native'

import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { useActivateTicket } from './useActivateTicket'
import { useGetTicket, useListTickets } from '../queries/tickets'

const platform = startPlatform({ world: 'paid-beforehand' })
const { agency } = signIn(platform)

test('a ticket that was just activated tells when it ends, though it can’t be read alone', async () => {
  const { id } = agency.tickets.where({ status: 'inactive' })[0]!
  const list = renderHook(() => useListTickets(), { wrapper: QueryCache })
  await waitFor(() => expect(list.result.current.data).toBeDefined())
  const ticket = list.result.current.data!.find((each) => each.id === id)!

  await platform.spoil({ kind: 'error', status: 503, path: '/v1/ticketInstances/*' })
  const onSuccess = jest.fn()
  const { result } = renderHook(() => useActivateTicket(id, onSuccess), { wrapper: QueryCache })
  await act(async () => result.current.run(ticket))
  await waitFor(() => expect(onSuccess).toHaveBeenCalled())

  const shown = renderHook(() => useGetTicket(id), { wrapper: QueryCache })
  expect(shown.result.current.data?.expiryTs).toEqual(expect.any(Number))
})
