import { fireEvent, render, screen } from '@testing-library/react-native'

import { isOnDemandLeg } from '@/app-screens/booked-trips/rules/legKinds'
import { fromRequest } from '@/app-screens/booked-trips/rules/rideTimeline'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { CreateRecurringTripForm } from './CreateRecurringTripForm'

const { agency } = signIn(startPlatform({ world: 'many-trips' }))
const journey = fromRequest(agency.requests.all.at(-1)!)

test('who ends a series before the first of its days reads why it can’t be created', () => {
  render(
    <CreateRecurringTripForm journey={journey} onDemandLeg={journey.legs.find(isOnDemandLeg)!} />,
  )
  const create = () => screen.getByRole('button', { name: 'Create' })
  const rideDay = screen.getByRole('checkbox', {
    value: { text: new RegExp(agency.recurrences.all[0]!.days[0]!, 'i') },
  })
  fireEvent.press(screen.getAllByRole('checkbox').find((day) => day !== rideDay)!)
  expect(create()).toBeEnabled()
  fireEvent.press(screen.getByRole('switch'))
  expect(create()).toBeDisabled()
  const reason = 'None of the chosen days falls within these dates.'
  expect(screen.getByText(reason)).toBeOnTheScreen()

  fireEvent.press(rideDay)
  expect(screen.queryByText(reason)).not.toBeOnTheScreen()
  expect(create()).toBeEnabled()
})
