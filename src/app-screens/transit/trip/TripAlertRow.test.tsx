import { render, screen } from '@testing-library/react-native'

import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'
import { Time } from '@quillon/time/Time'

import { TripAlertRow } from './TripAlertRow'

test.each([
  ['today’s', -60, /^Buses take Mill/],
  ['tomorrow’s', 86_400, /^Effective /],
])('%s detour reads like that', (_case, seconds, text) => {
  const alert = {
    alertHeaderText: 'Detour',
    alertDescriptionText: 'Buses take Mill Road',
    alertSeverityLevel: null,
    effectiveStartDate: Time.getNowTs() + seconds,
  } as RealtimeServiceAlert
  render(<TripAlertRow alert={alert} onPress={jest.fn()} />)
  expect(screen.getByText(text)).toBeVisible()
})
