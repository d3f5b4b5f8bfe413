import { render, screen } from '@testing-library/react-native'

import { LoadedContent } from './LoadedContent'

test('in the place of rows that a filter left out it says that there are none', () => {
  const query = { data: ['Day pass'], error: null, refetch: jest.fn() }
  render(<LoadedContent query={query} empty={{ title: 'No tickets' }} />)
  expect(screen.getByText('No tickets')).toBeTruthy()
})
