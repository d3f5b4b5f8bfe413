import type { CustomLinkOutput } from '@quillon/api-client/client/customLinks'
import type { RequestRecurrence } from '@quillon/api-client/client/requestRecurrences'
import type { UserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'
import type { Announcement } from '@quillon/api-client/records/announcement'
import type { Charge } from '@quillon/api-client/records/charge'
import type { FarePass, FarePassAllocation } from '@quillon/api-client/records/farePass'
import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import type { Group, GroupMembershipResponse } from '@quillon/api-client/records/group'
import type { MultimodalJourney } from '@quillon/api-client/records/journey'
import type { Organization } from '@quillon/api-client/records/organization'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { PaymentMethodTypeRecord } from '@quillon/api-client/records/paymentMethodType'
import type { Promo, PromoAllocation } from '@quillon/api-client/records/promo'
import type { Request } from '@quillon/api-client/records/request'
import type { CustomReviewTag, Review } from '@quillon/api-client/records/review'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { RiderAppSettings } from '@quillon/api-client/records/riderAppSettings'
import type { Service } from '@quillon/api-client/records/service'
import type { Stop } from '@quillon/api-client/records/stop'
import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'
import type { Tip, TipPolicy } from '@quillon/api-client/records/tip'
import type { Vehicle } from '@quillon/api-client/records/vehicle'
import type { WalletTransaction } from '@quillon/api-client/records/wallet'
import type { Zone } from '@quillon/api-client/records/zone'
import type { CustomField } from '@quillon/api-client/vocabulary/customFieldSchemas'
import type { StripePaymentMethodType } from '@quillon/api-client/vocabulary/paymentProvider'
import type { ChargeStatus } from '@quillon/domain-logic/charge'
import { NotFoundError } from '@quillon/error-types/NotFoundError'
import type { RealtimeServiceAlert } from '@quillon/gtfs-client/schemas'
import type { Case } from '@quillon/orvia-client/records/cases'
import type { CaseStatus, CaseType } from '@quillon/orvia-client/records/caseTypes'

import { Clock } from './Clock'
import { Draws } from './Draws'
import type { Device, RiderOnboardingFlow, RiderRepresentative } from './records'
import { Table } from './Table'
import type { DispatchRules } from '../rides/dispatchRules'
import type { Ride } from '../rides/Ride'
import type { BusWay } from '../transit/busLines'
import { rentalStations } from '../transit/rentalStations'
import type { BusRun, Trip } from '../transit/trips'

/** A text that the platform sent to a rider, by SMS, call or e-mail. */
export type Message = { to: string; text: string; code?: string }

/** The saving of one payment method, which the processor leads back from to one of two addresses. */
export type CardSetup = {
  agency: Agency
  rider: RiderMeResponse
  types: StripePaymentMethodType[]
  successUrl?: string
  cancelUrl?: string
}

/** What riders need to get in, beside the organisation's own record. */
export type SignInRules = {
  preventNewSignups: boolean
  enableEmailAuthentication: boolean
  enableCallForVerificationCode: boolean
  /** For the reviewers of the app stores. */
  testLogin?: { username: string; password: string }
}

/** One organisation with all that it keeps. */
export class Agency {
  readonly riders: Table<RiderMeResponse>
  readonly representatives: Table<RiderRepresentative>
  readonly groups: Table<Group & { id: string }>
  readonly groupMemberships: Table<GroupMembershipResponse>
  readonly devices: Table<Device>
  readonly services: Table<Service>
  readonly zones: Table<Zone>
  readonly stops: Table<Stop>
  readonly vehicles: Table<Vehicle>
  readonly paymentMethodTypes: Table<PaymentMethodTypeRecord>
  readonly paymentMethods: Table<PaymentMethod>
  readonly charges: Table<Charge>
  /** What the platform will hear of the riders' answers to their banks, by the ids of the charges. */
  readonly consents = new Map<string, { status: ChargeStatus; heardTs: number }>()
  readonly promos: Table<Promo>
  readonly promoAllocations: Table<PromoAllocation>
  /** By the id of the wallet, newest first. */
  readonly walletTransactions = new Map<string, WalletTransaction[]>()
  readonly farePasses: Table<FarePass>
  readonly farePassAllocations: Table<FarePassAllocation>
  /** By this much passes go up just when somebody buys one: that purchase is refused, the next is not. */
  farePassRise = 0
  readonly tickets: Table<TicketInstanceRecord>
  readonly favoriteLocations: Table<FavoriteLocation>
  readonly announcements: Table<Announcement>
  readonly customLinks: Table<CustomLinkOutput>
  /** What riders of the town's buses should know. */
  readonly busAlerts: RealtimeServiceAlert[] = []
  /** Bus lines beside the town's, of which only the way is known. */
  readonly busWays: BusWay[] = []
  readonly onboardingFlows: Table<RiderOnboardingFlow>
  /** What riders were offered, by the ids of the estimates. */
  readonly rides: Table<Ride>
  /** How the dispatch treats the rides of a service, by its id. */
  readonly dispatch = new Map<string, DispatchRules>()
  /** Buses of a day that run beside the town's own. */
  readonly otherBuses: Trip[] = []
  readonly rentalStations = structuredClone(rentalStations)
  /** Who takes the bus calls first. */
  isBusBookedByPhone = false
  busRun: BusRun = {}
  readonly requests: Table<Request>
  readonly fleetAgreements: Table<UserFleetAgreement>
  readonly cases: Table<Case>
  readonly caseTypes: Table<CaseType>
  readonly caseStatuses: Table<CaseStatus>
  readonly journeys: Table<MultimodalJourney>
  readonly recurrences: Table<RequestRecurrence>
  readonly reviewTags: Table<CustomReviewTag>
  readonly reviews: Table<Review>
  readonly tipPolicies: Table<TipPolicy>
  /** By the id of the ride. */
  readonly tips = new Map<string, Tip>()
  /** What the organisation asks beyond the platform's own fields. */
  readonly customFields: Record<'rider' | 'request' | 'groupMembership', CustomField[]> = {
    rider: [],
    request: [],
    groupMembership: [],
  }
  /** The sign-in codes that are waiting, by phone number or e-mail address. */
  readonly codes = new Map<string, { code: string; expires: number }>()
  /** Those that riders are about to confirm, by rider id. */
  readonly newPhoneNumbers = new Map<string, string>()

  constructor(
    clock: Clock,
    readonly organization: Organization,
    readonly signIn: SignInRules,
    readonly riderAppSettings: RiderAppSettings,
    /** The first part of its own host name; absent for the host that everyone starts at. */
    readonly region?: string,
  ) {
    this.riders = new Table('rider', clock)
    this.representatives = new Table('riderRepresentative', clock)
    this.groups = new Table('group', clock)
    this.groupMemberships = new Table('groupMembership', clock)
    this.devices = new Table('other', clock)
    this.services = new Table('service', clock)
    this.zones = new Table('other', clock)
    this.stops = new Table('stop', clock)
    this.vehicles = new Table('vehicle', clock)
    this.paymentMethodTypes = new Table('paymentMethodType', clock)
    this.paymentMethods = new Table('paymentMethod', clock)
    this.charges = new Table('charge', clock)
    this.promos = new Table('promo', clock)
    this.promoAllocations = new Table('promo', clock)
    this.farePasses = new Table('farePass', clock)
    this.farePassAllocations = new Table('farePassAllocation', clock)
    this.tickets = new Table('ticketInstance', clock)
    this.favoriteLocations = new Table('location', clock)
    this.announcements = new Table('announcement', clock)
    this.customLinks = new Table('other', clock)
    this.onboardingFlows = new Table('riderOnboardingFlow', clock)
    this.rides = new Table('estimate', clock)
    this.cases = new Table('other', clock)
    this.caseTypes = new Table('other', clock)
    this.caseStatuses = new Table('other', clock)
    this.requests = new Table('request', clock)
    this.fleetAgreements = new Table('userFleetAgreement', clock)
    this.journeys = new Table('journey', clock)
    this.recurrences = new Table('other', clock)
    this.reviewTags = new Table('other', clock)
    this.reviews = new Table('other', clock)
    this.tipPolicies = new Table('other', clock)
  }
}

/** All that the sandbox knows at one moment. A new one takes its place when a world is started. */
export class World {
  readonly clock: Clock
  readonly draws: Draws
  readonly agencies: Agency[] = []
  /** What riders were sent, newest last. */
  readonly messages: Message[] = []
  /** The oldest version of the app that may still be used. */
  minVersion = '4.0.0'
  /** Who has come from the identity service and not signed in yet, by code. */
  readonly identityCodes = new Map<string, { email: string; expires: number }>()
  /** So much later the platform hears of what riders have done at the card processor. */
  processorLateSeconds = 0
  /** What riders may save at the card processor, by the secret that allows it. */
  readonly cardSetups = new Map<string, CardSetup>()
  /** Uploads, by id. */
  readonly files = new Map<string, File>()

  constructor(
    readonly mobileAppId: string,
    seed: string,
    private readonly onMessage?: (message: Message) => void,
    startTs?: number,
  ) {
    this.clock = new Clock(startTs)
    this.draws = new Draws(seed)
  }

  agency(organizationId: string): Agency {
    const agency = this.agencies.find(({ organization }) => organization.id === organizationId)
    if (!agency) throw new NotFoundError('organization', { metadata: { id: organizationId } })
    return agency
  }

  send(message: Message) {
    this.messages.push(message)
    this.onMessage?.(message)
  }

  /** What every stored record begins with. */
  stamp() {
    const now = this.clock.now()
    return { id: this.draws.uuid(), createdAt: now, updatedAt: now }
  }
}
