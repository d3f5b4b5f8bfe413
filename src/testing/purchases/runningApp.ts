import axios from 'axios'
import { runInAction } from 'mobx'

import type { JourneyOption } from '@quillon/api-client/records/journeyOption'
import type { PaymentMethod } from '@quillon/api-client/records/paymentMethod'
import type { Service } from '@quillon/api-client/records/service'
import type { TicketConfiguration } from '@quillon/api-client/records/ticket'
import { PermissionType } from '@quillon/permissions/PermissionType'
import { delay } from '@quillon/time/delay'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { listenToFailures } from '@/app-core/clients/failures'
import { EarlierAttemptError, OutcomeUnknownError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { withRemark } from '@/app-core/errors/remarks'
import { queryClient } from '@/app-core/queries/queryClient'
import { openScreen } from '@/app-core/routing/openScreen'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { JourneyStore } from '@/app-screens/booked-trips/stores/JourneyStore'
import { RequestStore } from '@/app-screens/booked-trips/stores/RequestStore'
import { buyFarePass } from '@/app-screens/fare-passes/purchase/buyFarePass'
import { PaymentMethodStore } from '@/app-screens/payments/stores/PaymentMethodStore'
import { PaymentMethodTypeStore } from '@/app-screens/payments/stores/PaymentMethodTypeStore'
import { StripeConfirmIntentRegistry } from '@/app-screens/payments/stores/StripeConfirmIntentRegistry'
import { addWalletBalance } from '@/app-screens/payments/stores/walletChanges'
import { BookTripHelper } from '@/app-screens/plan-trip/booking/BookTripHelper'
import { PlanTripStore } from '@/app-screens/plan-trip/stores/PlanTripStore'
import {
  TicketPurchaseHelper,
  type TicketPurchaseResult,
} from '@/app-screens/tickets/purchase/TicketPurchaseHelper'

import type { Answer, Purchase } from './courses'
import type { Told } from './watchMoney'
import { findOffer, tripThroughTown } from '../findOffer'
import { keptTexts } from '../keptTexts'
import { signIn } from '../signIn'
import type { startPlatform } from '../startPlatform'

/* The app with a rider signed in, and its screens that take money. */

/** Null pays on board. */
type Method = PaymentMethod | null

/** Reads what is on sale, as the screen does, and gives what its button does. */
const sell =
  <Offer>(
    read: () => Promise<Offer>,
    buy: (offer: Offer, method: Method, count: number) => Promise<unknown>,
  ) =>
  async () => {
    const offer = await read()
    return (method: Method, count: number) => buy(offer, method, count)
  }

let service: Service

function planTrip(method: Method) {
  const { id: riderId } = AuthenticatorHelper.getRider()
  const cash = PaymentMethodTypeStore.paymentMethodTypes.find(({ name }) => name === 'Cash')
  const payment = method ? { paymentMethodId: method.id } : { paymentMethodTypeId: cash?.id }
  const trip = { ...tripThroughTown, riderId, metadata: null, ...payment }
  PlanTripStore.init(trip)
  return trip
}

/** With a ride to the bus and one from it. */
async function findJourney(): Promise<JourneyOption> {
  const { pickupLat, pickupLng, dropoffLat, dropoffLng } = tripThroughTown
  const { data } = await ApiClientBuilder.build().journeyOptions.list({
    riderId: AuthenticatorHelper.getRider().id,
    createdInterface: 'riderInterface',
    numRiders: 1,
    ts: Time.getNowTs(),
    arriveBy: false,
    startLatitude: pickupLat,
    startLongitude: pickupLng,
    endLatitude: dropoffLat,
    endLongitude: dropoffLng,
  })
  return data.find(({ legs }) => legs.filter(({ estimate }) => estimate).length === 2)!
}

const screens = {
  ride: sell(
    () => findOffer(AuthenticatorHelper.getRider(), service),
    (estimate, method) => BookTripHelper.bookRequestFromEstimate(planTrip(method), estimate),
  ),
  journey: sell(findJourney, (option, method) =>
    BookTripHelper.bookRequestFromJourneyOption(planTrip(method), option),
  ),
  pass: sell(
    async () => (await ApiClientBuilder.build().farePasses.list({})).data[0]!,
    (farePass, method) => buyFarePass({ method: method!, farePass }),
  ),
  tickets: sell(
    async () => PaymentMethodTypeStore.ticketPaymentMethodType!.config as TicketConfiguration,
    async ({ ticketOptions, expiryOptions, riderOptions }, method, count) => {
      const riders = Array.from({ length: count }, () => riderOptions[0]!)
      const [[ticket], [expiry]] = [ticketOptions, expiryOptions]
      return TicketPurchaseHelper.purchaseTickets(method!.id, ticket!, expiry!, riders)
    },
  ),
  topUp: sell(
    async () => 1000,
    (amount, method) => addWalletBalance(AuthenticatorHelper.getRider().id, amount, method!.id),
  ),
}

/** Gives what its button does. `key` tells a screen from the same one, opened again. */
export async function showScreen(purchase: Purchase, key: number) {
  openScreen.getKey = () => `screen ${key}`
  const buy = await screens[purchase]()
  return (...order: Parameters<typeof buy>): Promise<Told> => buy(...order).then(tell, tellWhyNot)
}

/** What the rider does where their bank asks for consent, which takes them a while. */
export function goToBank(answer: Answer, lateSeconds: number) {
  StripeConfirmIntentRegistry.routeToAsync = async ({ clientSecret: secret }) => {
    const { getKey } = openScreen
    openScreen.getKey = () => 'bank'
    await delay(8000)
    const consents = answer !== 'refuses'
    const processor = 'http://localhost/sandbox/card-processor'
    await axios.post(processor, { lateSeconds })
    const answered = { key: 'sandbox', secret, consents }
    await axios.post(`${processor}/payments`, answered, { validateStatus: null })
    openScreen.getKey = getKey
    return answer === 'consents'
  }
}

/** Only tickets tell of a failure in what they return. */
function tell(result: unknown): Told {
  const tickets = result as TicketPurchaseResult | undefined
  if (tickets?.success !== false) return { outcome: 'success' }
  return { ...tellWhyNot(tickets.error), count: tickets.numSuccess }
}

function tellWhyNot(failure: unknown): Told {
  const text = withRemark(failure, ErrorHelper.getMessage(failure))
  if (failure instanceof EarlierAttemptError) return { outcome: 'earlier', text }
  const isUnknown = failure instanceof OutcomeUnknownError || !isSignedIn()
  return { outcome: isUnknown ? 'nothing' : 'failure', text }
}

/** Signs the rider in on a device that has kept these texts. */
export async function open(
  platform: ReturnType<typeof startPlatform>,
  kept: readonly (readonly [string, string])[],
) {
  platform.connect(axios)
  keptTexts.clear()
  for (const [key, text] of kept) keptTexts.set(key, text)
  listenToFailures({ onLoginRefused: signOut, onNoAnswer: () => undefined })
  service = signIn(platform).agency.services.all[0]!
  runInAction(() => (AuthenticatorHelper.permissions = [PermissionType.GET_OWN_CHARGE]))
  await Promise.all([
    PaymentMethodStore.fetchPaymentMethods(),
    PaymentMethodTypeStore.fetchPaymentMethodTypes(),
  ])
}

export const isSignedIn = () => AuthenticatorHelper.isAuthenticated()

function signOut() {
  const stores = [AuthenticatorHelper, PaymentMethodStore, RequestStore, JourneyStore, queryClient]
  for (const store of stores) store.clear()
}

/** Nothing more comes of what is under way. Gives what the device has kept. */
export function close() {
  const kept = [...keptTexts]
  signOut()
  return kept
}
