import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import type { Agency, World } from '../../core/World'
import { getBusLines } from '../../transit/busLines'

type Given = Partial<RealtimeServiceAlert> & {
  /** The line that it concerns, or its stop of this name. */
  line: string
  stop?: string
}

/** Tells riders of a bus line, or at one of its stops, what has changed. */
export function addBusAlert(world: World, agency: Agency, { line, stop, ...given }: Given) {
  const { id, shortName, longName, patterns } = getBusLines().find(
    (each) => each.shortName === line,
  )!
  const busStop = patterns[0].stops.find(({ name }) => name === stop)
  agency.busAlerts.push({
    id: world.draws.uuid(),
    alertHeaderText: null,
    alertDescriptionText: '',
    alertCause: null,
    alertEffect: null,
    alertSeverityLevel: null,
    alertUrl: null,
    effectiveStartDate: null,
    effectiveEndDate: null,
    entities: busStop
      ? {
          entityType: 'STOP',
          entityItems: [{ stopId: busStop.id, stopName: busStop.name, stopCode: null }],
        }
      : { entityType: 'ROUTE', entityItems: [{ routeId: id, shortName, longName }] },
    ...given,
  })
}
