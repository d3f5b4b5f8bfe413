import type { UseQueryResult } from '@tanstack/react-query'
import { StyleSheet, View } from 'react-native'

import type { EstimateService } from '@quillon/api-client/records/estimate'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Button } from '@/design-system/buttons/Button'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { ErrorNoOptions } from './ErrorNoOptions'
import { ErrorServiceHours } from './ErrorServiceHours'
import { areTripsUnknown, BulkEstimatesError } from '../rules/BulkEstimatesError'
import type { ServiceEstimate } from '../rules/TripOptionRecord'

type Props = {
  pickupTs?: number
  servicesQuery: UseQueryResult<EstimateService[]>
  estimatesQuery: UseQueryResult<ServiceEstimate[]>
}

/** Why there is nothing to choose from. */
export function ErrorDisplay({ pickupTs, servicesQuery, estimatesQuery }: Props) {
  const failed = [servicesQuery, estimatesQuery].find(
    ({ isPaused, error }) => isPaused || areTripsUnknown(error),
  )
  if (failed) return <Failure isPaused={failed.isPaused} onRetry={() => void failed.refetch()} />

  const services = servicesQuery.data ?? []
  const { error } = estimatesQuery
  if (services.length === 0) {
    const reason = servicesQuery.error ?? error
    return <ErrorNoOptions message={reason ? ErrorHelper.getMessage(reason) : undefined} />
  }
  return error && !isRequestNotInServiceHoursError(error) ? (
    <ErrorNoOptions message={ErrorHelper.getMessage(error)} />
  ) : (
    <ErrorServiceHours pickupTs={pickupTs} services={services} />
  )
}

/** Nobody knows whether there is anything. Small, as the sheet has little room. */
const Failure = ({ isPaused, onRetry }: { isPaused: boolean; onRetry: () => void }) => (
  <View role="alert" style={styles.failure}>
    <Text variant="bodyMedium" textCenter>
      {isPaused ? st.screens.login.noConnection() : st.errors.errorOccurred()}
    </Text>
    <Button size="medium" text={st.screens.login.retryLabel()} onPress={onRetry} />
  </View>
)

const isRequestNotInServiceHoursError = (error: Error) =>
  error instanceof BulkEstimatesError &&
  error.errors.some(
    (failure) => ErrorHelper.getNetworkErrorName(failure) === 'RequestNotInServiceHoursError',
  )

const styles = StyleSheet.create({ failure: { gap: 12, padding: 16 } })
