import { allRegions, describeService, securitySchemes, serversAt } from '../builders/document'
import { listParameters, sharedParameter } from '../builders/parameters'
import { closed, int, open, uuid } from '../builders/schemas'
import { adminsAndAuthentication } from './operations/adminsAndAuthentication'
import { appsOrganizationsAndPayments } from './operations/appsOrganizationsAndPayments'
import { driverOperations } from './operations/driverOperations'
import { duties } from './operations/duties'
import { estimates } from './operations/estimates'
import { fleetsAndGroups } from './operations/fleetsAndGroups'
import { notificationsAndPaymentAccounts } from './operations/notificationsAndPaymentAccounts'
import { retentionAndFares } from './operations/retentionAndFares'
import { dutiesAndFares } from './schemas/dutiesAndFares'
import { groupsAppsAndOrganizations } from './schemas/groupsAppsAndOrganizations'
import { paymentsAndJourneys } from './schemas/paymentsAndJourneys'
import { peopleAndBookings } from './schemas/peopleAndBookings'
import { referredTo } from './schemas/referredTo'
import { requests } from './schemas/requests'
import { ridersRoutesAndServices } from './schemas/ridersRoutesAndServices'
import { stopsUsersAndVehicles } from './schemas/stopsUsersAndVehicles'
import { tags } from './tags'

const { View, ...parameters } = listParameters

const from = (name: string) => sharedParameter(name, int('Unix seconds; at or after it'))
const to = (name: string) => sharedParameter(name, int('Unix seconds; at or before it'))

/** The platform's central interface: riders, drivers, duties, requests, fares, payments and more. */
export const OpenSpec = describeService({
  info: {
    version: 'v1',
    title: 'Tavro Open API',
    description: 'The interface of the Tavro platform for demand-responsive transport.',
  },
  servers: serversAt('/v1', allRegions),
  operations: () => [
    ...adminsAndAuthentication(),
    ...notificationsAndPaymentAccounts(),
    ...driverOperations(),
    ...duties(),
    ...estimates(),
    ...retentionAndFares(),
    ...fleetsAndGroups(),
    ...appsOrganizationsAndPayments(),
  ],
  schemas: () => ({
    ...peopleAndBookings(),
    ...dutiesAndFares(),
    ...groupsAppsAndOrganizations(),
    ...paymentsAndJourneys(),
    ...requests(),
    ...ridersRoutesAndServices(),
    ...stopsUsersAndVehicles(),
    ...referredTo(),
  }),
  parameters: {
    ...parameters,
    FromRequestedPickupTs: from('fromRequestedPickupTs'),
    ToRequestedPickupTs: to('toRequestedPickupTs'),
    FromUpdatedAt: from('fromUpdatedAt'),
    ToUpdatedAt: to('toUpdatedAt'),
  },
  requestBodies: {
    'POST-driverOperations-acceptOfferBody': closed({ 'dutyRequestOfferId*': uuid() }),
    'POST-driverOperations-conversationTokenBody': open(),
    'POST-fleets-accessBody': closed({ 'organizationId*': uuid() }),
  },
  securitySchemes,
  tags,
})
