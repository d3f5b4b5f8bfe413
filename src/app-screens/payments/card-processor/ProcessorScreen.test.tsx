import { router } from 'expo-router'
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library'

import { routeBack } from '@/app-core/routing/navigation'

import { checkoutMarker, getReturnAddress } from './processorPage'
import { ProcessorScreen } from './ProcessorScreen'

jest.mock('@/app-core/routing/navigation', () => ({ routeBack: jest.fn() }))

let mockLeadTo: (address: string) => boolean
jest.mock('@/device/return-page', () => ({
  ReturnPage: ({ mayOpen }: { mayOpen: typeof mockLeadTo }) => {
    mockLeadTo = mayOpen
    return null
  },
}))

test('who has saved a card can leave while the platform has yet to hear of it', async () => {
  const onEnd = jest.fn()
  const Page = () => <ProcessorScreen html="" marker={checkoutMarker} onEnd={onEnd} />
  renderRouter({ index: () => null, add: Page }, { initialUrl: '/' })
  act(() => router.push('/add'))
  act(() => void mockLeadTo(getReturnAddress(checkoutMarker, 'success')))
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }))
  expect(routeBack).toHaveBeenCalledTimes(1)
  expect(onEnd.mock.calls).toEqual([['success']])
})
