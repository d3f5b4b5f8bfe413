/*
 * Holds the table of members that riders use and builds the riders' client from it. `ApiClient`
 * spreads the same table, so an entry added, renamed or removed here changes both clients. Entries
 * made with `at` give their class a path from `Resources`; the others build classes that need only
 * the agent. Nothing is constructed until a member is first read, so the order of entries has no
 * effect and a client that makes one call builds one member.
 */
import { AnnouncementResource } from './announcements'
import { AuthResource, WorkOsResource } from './auth'
import { ChargeResource } from './charges'
import { ConnectedAccountResource } from './connectedAccounts'
import { CustomLinkResource } from './customLinks'
import { CustomSchemaResource } from './customSchemas'
import { at, defineClient, type Members } from './defineClient'
import { DeviceResource } from './devices'
import { EstimateResource } from './estimates'
import { FarePassAllocationResource, FarePassResource } from './farePasses'
import { FavoriteLocationResource } from './favoriteLocations'
import { GlobalResource } from './global'
import { GroupMembershipResource, GroupResource } from './groups'
import { JourneyOptionsResource, JourneyResource } from './journeys'
import { OrganizationResource } from './organizations'
import { PaymentMethodResource, PaymentMethodTypeResource } from './paymentMethods'
import {
  AutocompleteSuggestionsResource,
  GeocodeResource,
  PlaceDetailsResource,
  ReverseGeocodeResource,
} from './places'
import { PromoAllocationResource } from './promoAllocations'
import { PublicResource } from './public'
import { RequestRecurrenceResource } from './requestRecurrences'
import { RequestResource } from './requests'
import { CustomReviewTagsResource, ReviewResource } from './reviews'
import { RiderOnboardingResource } from './riderOnboardingFlow'
import { RiderResource } from './riders'
import { StopResource } from './stops'
import { SupportedClientsResource } from './supportedClients'
import { TicketInstanceResource } from './ticketInstances'
import { TipPolicyResource } from './tipPolicies'
import { UploadResource } from './upload'
import { UserFleetAgreementResource } from './userFleetAgreements'
import { UserResource } from './users'
import { VehicleResource } from './vehicles'
import { WalletAutoTopUpResource } from './walletAutoTopUp'
import { Resources } from '../vocabulary/resources'

/**
 * Exported for `ApiClient`, which puts its own entries after these. `satisfies` keeps the precise
 * type of each entry, which is how `client.requests` comes to have the methods of
 * `RequestResource` rather than those of a bare object.
 */
export const riderMembers = {
  /* Signing in, the rider and the organisation */
  auth: (agent) => new AuthResource(agent),
  // `WorkOsResource` writes its paths in full, such as `identity/workos/auth`, so there is no
  // common path to pass in. `AuthResource` above does the same with `auth/rider/...`.
  workos: (agent) => new WorkOsResource(agent),
  // Covers calls below `/global`, such as `/global/mobileApps`, which name no organisation in
  // their path.
  global: (agent) => new GlobalResource(agent),
  public: (agent) => new PublicResource(agent),
  users: (agent) => new UserResource(agent),
  riders: at(Resources.Riders, RiderResource),
  organizations: at(Resources.Organizations, OrganizationResource),
  devices: at(Resources.Devices, DeviceResource),
  riderOnboardingFlow: at(Resources.RiderOnboardingFlow, RiderOnboardingResource),
  customSchemas: at(Resources.CustomFields, CustomSchemaResource),
  // Sends files as multipart forms. How a picked file gets into the form depends on the platform:
  // `appendFile` has one version for browsers and one for native apps.
  upload: (agent) => new UploadResource(agent),
  supportedClients: at(Resources.SupportedClients, SupportedClientsResource),

  /* Trips */
  requests: at(Resources.Requests, RequestResource),
  requestRecurrences: at(Resources.RequestRecurrences, RequestRecurrenceResource),
  // Takes no path here, and its calls can be cancelled: `getBookingOptions` accepts an abort
  // signal after the query.
  estimates: (agent) => new EstimateResource(agent),
  // Distinct from `journeyResource` below, which does get a path, `Resources.Journeys`.
  journeyOptions: (agent) => new JourneyOptionsResource(agent),
  journeyResource: at(Resources.Journeys, JourneyResource),
  stops: at(Resources.Stops, StopResource),
  vehicles: at(Resources.Vehicles, VehicleResource),
  // The one member that is a group and not a resource: callers go one level deeper, as in
  // `client.places.reverseGeocode.get(...)`. `at` makes a single resource, so the paths and the
  // agent are passed by hand, path first. The first read of `places` builds all four objects
  // together, and they are kept together, so `client.places.geocode` also stays the same object
  // between reads.
  places: (agent) => ({
    autocompleteSuggestions: new AutocompleteSuggestionsResource(
      Resources.AutocompleteSuggestions,
      agent,
    ),
    placeDetails: new PlaceDetailsResource(Resources.PlaceDetails, agent),
    reverseGeocode: new ReverseGeocodeResource(Resources.ReverseGeocode, agent),
    geocode: new GeocodeResource(Resources.Geocode, agent),
  }),

  /* Payments and purchases */
  paymentMethods: at(Resources.PaymentMethods, PaymentMethodResource),
  paymentMethodTypes: at(Resources.PaymentMethodTypes, PaymentMethodTypeResource),
  connectedAccounts: at(Resources.ConnectedAccount, ConnectedAccountResource),
  charges: at(Resources.Charges, ChargeResource),
  walletAutoTopUp: at(Resources.WalletAutoTopUp, WalletAutoTopUpResource),
  farePasses: at(Resources.FarePasses, FarePassResource),
  farePassAllocations: at(Resources.FarePassAllocations, FarePassAllocationResource),
  promoAllocations: at(Resources.PromoAllocations, PromoAllocationResource),
  ticketInstance: at(Resources.TicketInstances, TicketInstanceResource),
  tipPolicies: at(Resources.TipPolicies, TipPolicyResource),

  /* What riders keep and read */
  favoriteLocations: at(Resources.FavoriteLocations, FavoriteLocationResource),
  groups: at(Resources.Groups, GroupResource),
  groupMemberships: at(Resources.GroupMemberships, GroupMembershipResource),
  userFleetAgreements: at(Resources.UserFleetAgreements, UserFleetAgreementResource),
  announcements: at(Resources.Announcements, AnnouncementResource),
  customLinks: at(Resources.CustomLinks, CustomLinkResource),
  reviews: at(Resources.Reviews, ReviewResource),
  customReviewTags: at(Resources.CustomReviewTags, CustomReviewTagsResource),
} satisfies Members

/**
 * The platform as riders use it: `await client.requests.get(id)`. `ApiClient` has the operators'
 * resources as well, which an app's bundle does better without.
 */
export class RiderApiClient extends defineClient(riderMembers) {}
