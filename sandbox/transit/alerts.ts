import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

/** Those that concern any of the given routes, trips and stops. */
export const alertsAbout = (alerts: readonly RealtimeServiceAlert[], ids: readonly string[]) =>
  alerts.filter(({ entities }) =>
    entities.entityItems.some((item) =>
      Object.values(item).some((value) => value !== null && ids.includes(value)),
    ),
  )
