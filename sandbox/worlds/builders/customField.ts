import type { CustomField } from '@quillon/api-client/vocabulary/customFieldSchemas'

import type { Agency, World } from '../../core/World'

/** Adds a question of the organisation's own about riders, rides or memberships. */
export function addCustomField(
  world: World,
  agency: Agency,
  object: keyof Agency['customFields'],
  given: Partial<CustomField> & Pick<CustomField, 'key' | 'label' | 'type'>,
): CustomField {
  const fields = agency.customFields[object]
  const field: CustomField = {
    ...world.stamp(),
    fieldGroupId: `${agency.organization.id}-${object}`,
    isRequired: false,
    hint: null,
    choices: null,
    textType: null,
    calculationConfig: { enabled: false },
    order: `${fields.length}`,
    isAvailableToRiderInterface: true,
    isAvailableToDriverInterface: true,
    riderInterfaceVisibility: 'edit',
    driverInterfaceVisibility: 'view',
    isSearchable: false,
    isSensitive: false,
    additionalConfiguration: null,
    status: 'active',
    ...given,
  }
  fields.push(field)
  return field
}
