import type { Organization } from '@quillon/api-client/records/organization'
import {
  DataRetentionAutoDeletionType,
  DEFAULT_DATA_RETENTION_DURATION_DAYS,
} from '@quillon/api-client/vocabulary/dataRetention'

import { st } from '@/locales'

/** What becomes of the rider's data when the account is deleted there. */
export function describeDeletion({
  name: organizationNames,
  riderAutoDeleteConfig,
}: Pick<Organization, 'name' | 'riderAutoDeleteConfig'>) {
  const texts = st.components.deleteAccountAlert
  switch (riderAutoDeleteConfig?.autoDeletionType) {
    case DataRetentionAutoDeletionType.Immediately:
      return { isImmediate: true, message: texts.descriptionImmediately({ organizationNames }) }
    case DataRetentionAutoDeletionType.Never:
      return { isImmediate: false, message: texts.descriptionNever({ organizationNames }) }
    default: {
      const days =
        riderAutoDeleteConfig?.autoDeletionDurationDays ?? DEFAULT_DATA_RETENTION_DURATION_DAYS
      return { isImmediate: false, message: texts.description({ organizationNames, days }) }
    }
  }
}
