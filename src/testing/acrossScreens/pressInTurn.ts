import { fireEvent, screen } from '@testing-library/react-native'

import { pass } from '../wholeApp'

/** What books the planned trip of `e2e/screens`. */
export const ride = ['Confirm Pickup Location', 'Select Ferrow Flex', 'Request Ride']

const radios = ['Me', 'Plans Changed', 'No Tip']

export async function pressInTurn(names: readonly string[], pause = 30) {
  for (const name of names) {
    await pass(pause)
    fireEvent.press(screen.getByRole(radios.includes(name) ? 'radio' : 'button', { name }))
  }
  await pass(5)
}
