import type { UseQueryResult } from '@tanstack/react-query'

import type { EstimateService } from '@quillon/api-client/records/estimate'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'

import { ErrorNoOptions } from './ErrorNoOptions'
import { ErrorServiceHours } from './ErrorServiceHours'
import { getReason, UnknownTrips } from '../option-card/UnknownTrips'
import { isWithoutAnswer } from '../queries/useTripOptions'
import { BulkEstimatesError } from '../rules/BulkEstimatesError'

type Props = {
  /** The time that was asked for, of the pickup or the arrival; now unless given. */
  ts?: number
  isFetching: boolean
  failure?: { isOffline: boolean }
  servicesQuery: UseQueryResult<EstimateService[]>
  estimatesQuery: UseQueryResult
  journeyOptionsQuery: UseQueryResult
}

/** Why there is nothing to choose from. */
export function ErrorDisplay({
  ts,
  isFetching,
  failure,
  servicesQuery,
  estimatesQuery,
  journeyOptionsQuery,
}: Props) {
  if (failure) {
    const queries = [servicesQuery, estimatesQuery, journeyOptionsQuery]
    return (
      <UnknownTrips
        message={getReason(failure.isOffline)}
        isLoading={isFetching}
        onRetry={() => queries.filter(isWithoutAnswer).forEach(({ refetch }) => void refetch())}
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
