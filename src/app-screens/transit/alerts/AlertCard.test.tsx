import { render, screen } from '@testing-library/react-native'

import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import { AlertCard } from './AlertCard'

test('below an alert of a heading alone no empty line stands', () => {
  const alert = { alertHeaderText: 'Detour', alertDescriptionText: '' } as RealtimeServiceAlert
  render(<AlertCard alert={alert} />)
  expect(screen.getByText('Detour')).toBeVisible()
  expect(screen.queryByText('')).toBeNull()
})
