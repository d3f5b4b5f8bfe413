/*
 * Calls to the platform by name. The app's own code asks `ApiClientBuilder.build()` instead, and takes
 * from this folder only the calls that add something to it; these have files of their own.
 */

import type { BookingOptionsQuery, EstimateQuery } from '@quillon/api-client/client/estimates'
import type {
  JourneyCancellation,
  JourneyOptionsQuery,
  JourneyQuery,
  NewJourney,
} from '@quillon/api-client/client/journeys'
import type { RequestCancellation, RequestQuery } from '@quillon/api-client/client/requests'
import type { StopQuery } from '@quillon/api-client/client/stops'
import type { Tip } from '@quillon/api-client/records/tip'
import { ClientType } from '@quillon/api-client/vocabulary/user'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { ClientBuilderHelper } from '../clients/ClientBuilderHelper'

const client = () => ApiClientBuilder.build()

/* What can be had */

export const estimateServices = (query: EstimateQuery) => client().estimates.getServices(query)

export const getBookingOptions = (query: BookingOptionsQuery) =>
  client().estimates.getBookingOptions(query)

export const getEstimateScheduled = (query: BookingOptionsQuery) =>
  client().estimates.getScheduled(query)

export const getJourneyOptions = (query: JourneyOptionsQuery) => client().journeyOptions.list(query)

export const listStops = (query: StopQuery) => client().stops.list(query)

/* Booked trips */

export const getJourney = (id: string) => client().journeyResource.get(id)

export async function getActiveJourney(query: JourneyQuery) {
  const { data } = await client().journeyResource.listActiveJourneys(query)
  return data
}

export const listJourney = (query: JourneyQuery) => client().journeyResource.list(query)

export const postJourney = (journey: NewJourney) => client().journeyResource.post(journey)

export const cancelJourney = (id: string, cancellation: JourneyCancellation) =>
  client().journeyResource.patch(id, cancellation)

export const getRequest = (id: string) => client().requests.get(id)

export const listRequests = (query: RequestQuery) => client().requests.list(query)

export const getCurrentRoute = (requestId: string) => client().requests.getCurrentRoute(requestId)

export const getLastVehicleLocation = (requestId: string) =>
  client().requests.getVehicleLocation(requestId)

export const getRequestInsights = (requestId: string) => client().requests.getInsights(requestId)

export const cancelRequest = (requestId: string, cancellation: RequestCancellation) =>
  client().requests.cancel(requestId, cancellation)

export const getTipPolicy = (id: string) => client().tipPolicies.get(id)

export const retrieveTip = (requestId: string) => client().requests.getTip(requestId)

export const createTip = (requestId: string, tip: Tip) => client().requests.postTip(requestId, tip)

/* Riders */

/** The riders whom the signed-in rider may book for. */
export const getRepresentees = () => client().users.getMeRiderRepresentees()

/** By the id of the group. */
export const deleteGroupMembership = (groupId: string) =>
  client().users.leaveRiderGroupById(groupId)

export const getOnboarding = () => client().riderOnboardingFlow.list({})

export const postNimoca = (nimocaId: string) => client().connectedAccounts.postNimoca(nimocaId)

/* The platform and the organisation */

/** Without a position, the announcements that hold everywhere. */
export const getActiveAnnouncements = (latitude: number | null, longitude: number | null) =>
  client().announcements.listActive({ latitude, longitude })

export const getOrganizationTerms = (organizationId: string) =>
  client().public.getTerms({ organizationId })

export const getMobileAppTerms = (mobileAppId: string) => client().public.getTerms({ mobileAppId })

/** Tells the oldest version of the app that the platform still works with. */
export const getSupportedClientVersion = () => client().supportedClients.get(ClientType.Rider)

export const getServer = (mobileAppId: string) => client().global.getServer(mobileAppId)

export const getApiBasePath = () => `${ClientBuilderHelper.getClientConfiguration().host}/v1`
