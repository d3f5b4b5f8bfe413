import { render, screen } from '@testing-library/react-native'

import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { CasesScreen } from './CasesScreen'

jest.mock('expo-router', () => ({ useRoute: () => ({}) }))

const platform = startPlatform({ world: 'large-agency' })

test('of hundreds of cases only the first ones are drawn', async () => {
  signIn(platform)
  render(<CasesScreen />, { wrapper: QueryCache })
  expect((await screen.findAllByText(/^(In progress|Closed)$/)).length).toBeLessThan(50)
})
