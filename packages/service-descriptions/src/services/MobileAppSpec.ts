/*
 * Describes an API of one operation, `postDevice`, which is imported from the platform's
 * operations and only tagged here. Its record schemas are borrowed in the same way, so a change to
 * one of those platform definitions also changes this document.
 */
import { describeService, securitySchemes } from '../builders/document'
import { tagged } from '../builders/operations'
import { standardParameters } from '../builders/parameters'
import { closed, uuid } from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'
import { postDevice } from '../platform/operations/notificationsAndPaymentAccounts'
import { dutiesAndFares } from '../platform/schemas/dutiesAndFares'
import { groupsAppsAndOrganizations } from '../platform/schemas/groupsAppsAndOrganizations'
import { peopleAndBookings } from '../platform/schemas/peopleAndBookings'

/** The devices of the mobile apps. */
export const MobileAppSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Mobile App API',
    description: 'Devices of the mobile apps.',
  },
  operations: tagged('Devices', [postDevice]),
  requestBodies: { 'POST-fleets-accessBody': closed({ 'organizationId*': uuid() }) },
  // A function rather than an object: the three platform builders below run when it is called, not
  // while the argument of `describeService` is being built.
  schemas: () => {
    const { AppType } = peopleAndBookings()
    const { Device, DeviceStatus } = dutiesAndFares()
    const { MobileApp, PublicMobileApp } = groupsAppsAndOrganizations()
    return { AppType, Device, DeviceStatus, MobileApp, PublicMobileApp, Error: errorRecord }
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Device' }, { name: 'MobileApp' }],
})
