import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'

import type { Agency, World } from '../../core/World'
import { linesFor } from '../../transit/trips'

type Given = Partial<RealtimeServiceAlert> & {
  /** The number or the id of the line that it concerns, or its stop of this name. */
  line: string
  stop?: string
}

/** Tells riders of a bus line, or at one of its stops, what has changed. */
export function addBusAlert(world: World, agency: Agency, { line, stop, ...given }: Given) {
  const { id, shortName, longName, patterns } = linesFor(agency).find((each) =>
    [each.shortName, each.id].includes(line),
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
      : {
          entityType: 'ROUTE',
          entityItems: [{ routeId: id, shortName: shortName ?? null, longName }],
        },
    ...given,
  })
}
