import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import {
  CustomFieldStatus,
  CustomFieldVisibility,
} from '@quillon/api-client/vocabulary/customField'
import type { CustomField } from '@quillon/api-client/vocabulary/customFieldSchemas'

type Field = Pick<CustomField, 'key' | 'isRequired' | 'status' | 'riderInterfaceVisibility'>

/** Whether the organisation asks for something that the rider can fill in and has not. */
export const hasMissingRiderRequiredCustomFields = (
  { metadata }: Pick<RiderMeResponse, 'metadata'>,
  fields: readonly Field[],
): boolean =>
  fields.some(
    ({ key, isRequired, status, riderInterfaceVisibility }) =>
      isRequired &&
      status === CustomFieldStatus.Active &&
      riderInterfaceVisibility === CustomFieldVisibility.Edit &&
      metadata &&
      (metadata[key] === undefined || metadata[key] === null),
  )
