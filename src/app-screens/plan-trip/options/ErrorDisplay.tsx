import type { UseQueryResult } from '@tanstack/react-query'

import type { EstimateService } from '@quillon/api-client/records/estimate'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'

import { ErrorNoOptions } from './ErrorNoOptions'
import { ErrorServiceHours } from './ErrorServiceHours'
import { getReason, UnknownTrips } from '../option-card/UnknownTrips'
import { areTripsUnknown, BulkEstimatesError } from '../rules/BulkEstimatesError'

type Props = {
  /** The time that was asked for, of the pickup or the arrival; now unless given. */
  ts?: number
  servicesQuery: UseQueryResult<EstimateService[]>
  estimatesQuery: UseQueryResult
  journeyOptionsQuery: UseQueryResult
}

/** Why there is nothing to choose from. */
export function ErrorDisplay({ ts, servicesQuery, estimatesQuery, journeyOptionsQuery }: Props) {
  const failed = [servicesQuery, estimatesQuery, journeyOptionsQuery].filter(
    ({ isPaused, error }) => isPaused || areTripsUnknown(error),
  )
  if (failed.length > 0) {
    return (
      <UnknownTrips
        message={getReason(failed.some(({ isPaused }) => isPaused))}
        onRetry={() => failed.forEach(({ refetch }) => void refetch())}
      />
    )
  }

  const services = servicesQuery.data ?? []
  const { error } = estimatesQuery
  if (services.length === 0) {
    const reason = servicesQuery.error ?? error
    return <ErrorNoOptions message={reason ? ErrorHelper.getMessage(reason) : undefined} />
  }
  return error && !isRequestNotInServiceHoursError(error) ? (
    <ErrorNoOptions message={ErrorHelper.getMessage(error)} />
  ) : (
    <ErrorServiceHours ts={ts} services={services} />
  )
}

const isRequestNotInServiceHoursError = (error: Error) =>
  error instanceof BulkEstimatesError &&
  error.errors.some(
    (failure) => ErrorHelper.getNetworkErrorName(failure) === 'RequestNotInServiceHoursError',
  )
