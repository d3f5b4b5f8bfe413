/*
 * Lists the screens to be pictured, each as an address in a named world, with steps to take where
 * the address alone doesn't lead there. Entries that differ in little are spread in from small
 * tables of names and paths. For a planned trip, the entry opens `plannedTrip`, and its `goOn` can
 * pass through `openOptions` and then `goWithin`, which keep the trip alive because neither
 * reloads the page.
 */
import type { Page } from '@playwright/test'

import type { WorldName } from '../../sandbox/worlds'
import {
  activeTicket,
  gym,
  heldPass,
  journeyAhead,
  methodOf,
  pass,
  rideAhead,
  rideBehind,
  rideDueSoon,
  service,
  station,
  unmatchedRide,
} from '../townRecords'

export type Screen = {
  /**
   * Becomes the title of the test and, in lower case with hyphens, the name of the picture file.
   * Playwright refuses two tests of one title in a file, so it has to be unique.
   */
  name: string
  /**
   * May be shared: `plannedTrip` opens several entries, which their world and `goOn` tell apart.
   */
  path: string
  /**
   * The records behind the screen. An id in `path` has to exist in this world, as that of
   * `rideAhead` does in `many-trips`.
   */
  world: WorldName
  /** Robin is signed in, unless it says so. */
  isSignedOut?: boolean
  /** null: the app may not know where the rider is. */
  location?: null
  /** Leads on from the address, where the screen has none that opens it. */
  goOn?: (page: Page) => Promise<void>
  /** Another state or kind of a listed screen, made of the same: accessibility is checked there. */
  looksLikeAnother?: boolean
}

/** From a gym to the station. */
export const plannedTrip = `/plan-trip?${new URLSearchParams({
  pickupLat: String(gym.location.coordinates[1]),
  pickupLng: String(gym.location.coordinates[0]),
  dropoffLat: String(station.location.coordinates[1]),
  dropoffLng: String(station.location.coordinates[0]),
})}`

/** Leads the app to an address without a reload, which a trip that is being planned doesn't outlive. */
export async function goWithin(page: Page, path: string) {
  // The function runs in the browser and can't see the variables of the test, so the path is
  // handed over as an argument.
  await page.evaluate((address) => {
    history.pushState(null, '', address)
    // `pushState` changes the address but fires no event, so the app has to be told as if the
    // rider had gone back or forward.
    dispatchEvent(new PopStateEvent('popstate', { state: null }))
  }, path)
}

/**
 * Takes a trip opened at `plannedTrip` past the screens before its options. `awaited` and `name`
 * describe the control that shows that the wanted screen has arrived: a radio button where there
 * is a choice, or a named button, as for the agreement with a taxi firm.
 */
export async function openOptions(
  page: Page,
  awaited: 'radio' | 'button' | 'alert',
  name?: string,
) {
  // The app first leaves the opened address by itself, for the guide or for the pickup. Going on
  // before that could be undone by its own move.
  await page.waitForURL(/\/(onboarding|pickup-confirm)\b/)
  await goWithin(page, '/plan-trip/options')
  // Several controls can fit, and waiting on more than one is an error in Playwright, hence the
  // first. Without a `name`, the role alone decides.
  await page.getByRole(awaited, { name }).first().waitFor()
}

/** Every route that a named world fills. A new screen adds its line here. */
export const screens: Screen[] = [
  { name: 'Organisations', path: '/select-organization', world: 'town', isSignedOut: true },
  { name: 'Start of the sign-in', path: '/auth', world: 'one-organisation', isSignedOut: true },
  {
    name: 'Phone number',
    path: '/auth/phone-number',
    world: 'one-organisation',
    isSignedOut: true,
  },
  { name: 'E-mail address', path: '/auth/email', world: 'one-organisation', isSignedOut: true },
  {
    name: 'Sign-in code',
    path: '/auth/email',
    world: 'one-organisation',
    isSignedOut: true,
    // Shares its address with the e-mail entry above, and differs only in what is done here.
    async goOn(page) {
      await page.getByRole('textbox').fill('robin@example.org')
      await page.keyboard.press('Enter')
      // Without this wait the picture could still show the e-mail address.
      await page.waitForURL('**/auth/verify')
    },
  },
  { name: 'Home', path: '/', world: 'town' },
  { name: 'Stop', path: `/poi/stop/${station.id}`, world: 'town' },
  { name: 'Favourite place', path: `/poi/favorite/${gym.id}`, world: 'town' },
  {
    name: 'Any place',
    path: '/poi?latitude=45.36&longitude=-74.2',
    world: 'town',
    looksLikeAnother: true,
  },
  {
    name: 'Rental station',
    path: '/poi/station/pedal:ferrow-station',
    world: 'many-ways-to-travel',
  },
  {
    name: 'Bus',
    path: '/route/ferrow:1/trip/ferrow:1:0:480?stopId=ferrow:market-hall',
    world: 'buses-around',
  },
  {
    name: 'Alerts of a bus',
    path: '/modals/route/ferrow:1/trip/ferrow:1:0:480/alerts?stopId=ferrow:market-hall',
    world: 'buses-around',
  },
  {
    name: 'Place search',
    path: '/modals/plan-trip/search',
    world: 'places-checked',
  },
  {
    name: 'Place on the map',
    path: '/plan-trip/search-map?searchType=origin',
    world: 'places-checked',
  },
  { name: 'Favourite places', path: '/settings/favorites', world: 'town' },
  {
    name: 'Place of a favourite',
    path: '/settings/favorites/set-location?type=home',
    world: 'town',
  },
  {
    name: 'Change of a favourite',
    path: `/settings/favorites/edit?mode=Edit&favoriteId=${gym.id}`,
    world: 'town',
  },
  { name: 'Announcements', path: '/announcements', world: 'news' },
  {
    name: 'Announcement to accept',
    path: '/',
    world: 'news-to-accept',
    // Home itself leads on to the announcement, so there is only the new address to wait for.
    // Having a `goOn` still keeps the entry out of the pictures in another language.
    goOn: (page) => page.waitForURL('**/modals/announcements/*'),
  },
  {
    name: 'Confirmation of the pickup',
    path: plannedTrip,
    world: 'places-checked',
    // Nothing is pressed: the address of the trip leads here, and the button for the note shows
    // that the screen is filled.
    goOn: (page) => page.getByRole('button', { name: 'Add Pickup Note' }).waitFor(),
  },
  {
    name: 'Note to the driver',
    path: plannedTrip,
    world: 'places-checked',
    async goOn(page) {
      await page.getByRole('button', { name: 'Add Pickup Note' }).tap()
      // The save button belongs to the note's own view, so its arrival shows that the tap has
      // worked.
      await page.getByRole('button', { name: 'Save Note' }).waitFor()
    },
  },
  {
    name: 'Time of a trip',
    path: '/modals/plan-trip/time',
    world: 'places-checked',
  },
  {
    name: 'Hour that comes twice',
    path: '/modals/plan-trip/time-dst-fallback?requestedTs=1825565400&intentType=leaveAt',
    world: 'places-checked',
  },
  {
    name: 'Whom a trip is for',
    path: '/modals/plan-trip/representee',
    world: 'rides-for-others',
  },
  ...(['1 Rider', 'Accessibility'] as const).map((button) => ({
    name: `Party of a trip (${button})`,
    path: plannedTrip,
    world: 'places-checked' as const,
    looksLikeAnother: true,
    async goOn(page: Page) {
      await openOptions(page, 'radio')
      await page.getByRole('button', { name: button }).tap()
      // One pattern serves both entries: `1 Rider` leads to `Confirm Riders`, and `Accessibility`
      // to `Confirm Accessibility`.
      await page.getByRole('button', { name: /^Confirm (Riders|Accessibility)$/ }).waitFor()
    },
  })),
  {
    name: 'Questions about a ride',
    path: plannedTrip,
    world: 'questions-about-rides',
    async goOn(page) {
      await openOptions(page, 'radio')
      // The name of the service is left open, but just one button may fit: a tap on a name that
      // fits two fails.
      await page.getByRole('button', { name: /^Select / }).tap()
      await page.getByText('Why do you travel?').waitFor()
    },
  },
  {
    name: 'Request for the location',
    path: '/modals/share-live-location?isDismissable=true',
    world: 'town',
    location: null,
  },
  { name: 'Rider guide', path: '/onboarding', world: 'town' },
  { name: 'Cases', path: '/settings/cases', world: 'account-in-use' },
  {
    name: 'Fleet agreements',
    path: '/settings/fleet-agreements',
    world: 'account-in-use',
  },
  {
    name: 'Group memberships',
    path: '/settings/group-memberships',
    world: 'account-in-use',
  },
  {
    name: 'Group to join',
    path: '/settings/group-memberships/add',
    world: 'account-in-use',
  },
  {
    name: 'Group membership',
    path: '/settings/group-memberships',
    world: 'account-in-use',
    // The membership is reached by a press in the list, which shares its address with the entry
    // `Group memberships`. The wait for a still picture covers the change of view.
    goOn: (page) => page.getByRole('button', { name: 'Ferrow Seniors' }).click(),
  },
  ...(
    [
      ['Menu', '/menu'],
      ['Settings', '/settings'],
      ['Usual riders', '/settings/default-trip-preferences/riders'],
      ['Notifications', '/settings/notification-channel'],
    ] as const
  ).map(([name, path]) => ({ name, path, world: 'account-in-use' as const })),
  ...(
    [
      ['Usual needs on board', '/settings/default-trip-preferences/accessibility'],
      ['Help', '/settings/help'],
      ['Legal', '/settings/legal'],
    ] as const
  ).map(([name, path]) => ({
    name,
    path,
    world: 'account-in-use' as const,
    looksLikeAnother: true,
  })),
  { name: 'Profile', path: '/settings/profile', world: 'town' },
  ...(['rider', 'accessibility'] as const).map((party) => ({
    name: `Change of a booked ride (${party})`,
    path: `/modals/edit-trip/${party}-options?requestId=${rideAhead.id}&serviceId=${rideAhead.serviceId}`,
    world: 'many-trips' as const,
    looksLikeAnother: true,
  })),
  {
    name: 'Review of a ride',
    path: `/modals/review?requestId=${rideBehind.id}&rating=1`,
    world: 'ride-to-review',
  },
  {
    name: 'Tip for the driver',
    path: `/modals/review/add-tip?requestId=${rideBehind.id}`,
    world: 'ride-to-review',
  },
  {
    name: 'Custom tip',
    path: `/modals/review/custom-tip?requestId=${rideBehind.id}`,
    world: 'ride-to-review',
  },
  {
    name: 'Custom tip to confirm',
    path: `/modals/review/add-custom-tip?requestId=${rideBehind.id}&tipAmount=250`,
    world: 'ride-to-review',
    looksLikeAnother: true,
  },
  ...(
    [
      ['Payments', ''],
      ['Choice of a payment method', 'select-payment?cash=true&redirect=/payments'],
      ['Payment methods to add', 'add-cards'],
      ['Checkout', 'stripe/add?method=card'],
      ['New nimoca card', 'add-nimoca'],
      ['Saved card', `credit-card/${methodOf('visa').id}`],
      ['Promotions', 'promos'],
    ] as const
  ).map(([name, path]) => ({
    name,
    path: `/payments/${path}`,
    world: 'many-ways-to-pay' as const,
  })),
  ...(
    [
      ['Default payment method', 'default'],
      ['Saved bank account', `sepa/${methodOf('sepa').id}`],
      ['Saved nimoca card', `nimoca/${methodOf('nimoca').id}`],
    ] as const
  ).map(([name, path]) => ({
    name,
    path: `/payments/${path}`,
    world: 'many-ways-to-pay' as const,
    looksLikeAnother: true,
  })),
  ...(
    [
      ['Wallet', 'wallet'],
      ['Top-up of the wallet', 'wallet/add'],
      ['Automatic top-up', 'wallet/auto-load'],
      ['Held passes', 'fare-passes'],
      ['Passes on sale', 'fare-passes/purchase-list'],
      ['Purchase of a pass', `fare-passes/purchase?farePassId=${pass.id}`],
      ['Held pass', `fare-passes/${heldPass.id}`],
      ['Tickets', 'tickets'],
      ['Choice of tickets', 'tickets/select'],
      [
        'Purchase of tickets',
        'tickets/purchase?ticketOptionKey=town&expiryOptionKey=single&riderOptions=adult:2,child:1',
      ],
      ['Ticket for the driver', `tickets/${activeTicket.id}`],
    ] as const
  ).map(([name, path]) => ({
    name,
    path: `/payments/${path}`,
    world: 'paid-beforehand' as const,
  })),
  { name: 'My trips', path: '/trips', world: 'many-trips' },
  {
    name: 'Past trips',
    path: '/modals/trips?tab=past',
    world: 'many-trips',
    looksLikeAnother: true,
  },
  {
    name: 'Booked trip',
    path: `/trips/request/${rideAhead.id}`,
    world: 'many-trips',
  },
  {
    name: 'Cancellation',
    path: `/modals/trips/request/${rideAhead.id}/cancel`,
    world: 'many-trips',
  },
  {
    name: 'Recurring trip',
    path: `/trips/request/${rideAhead.id}/create-recurrence`,
    world: 'many-trips',
  },
  ...[
    { ...rideDueSoon, type: 'request', world: 'ride-arriving-in-4-minutes' as const },
    { ...journeyAhead, type: 'journey', world: 'journey-in-5-minutes' as const },
  ].flatMap(({ id, type, world }) => [
    {
      name: `Live trip (${type})`,
      path: `/trip-navigator/${type}/${id}`,
      world,
      looksLikeAnother: type === 'journey',
    },
    {
      name: `Details of a live trip (${type})`,
      path: `/trip-navigator/${type}/${id}`,
      world,
      // A journey has legs of more kinds.
      looksLikeAnother: type === 'request',
      // The address is that of the live trip itself; only the press separates this entry from the
      // one before it.
      async goOn(page: Page) {
        await page.getByRole('button', { name: 'Trip details' }).click()
        // Matches an address that ends in `/details`, so it serves a request and a journey alike.
        await page.waitForURL('**/details')
      },
    },
  ]),
  {
    name: 'Search for a vehicle',
    path: `/plan-trip/validate?requestId=${unmatchedRide.id}`,
    world: 'ride-without-a-vehicle',
  },
  {
    name: 'Trip history report',
    path: '/trips/trip-history-report',
    world: 'many-trips',
  },
  {
    name: 'What affects the duration of a trip',
    path: '/modals/plan-trip/duration-explainer?hasLegWithPooling=true',
    world: 'town',
  },
  {
    name: 'Trip options',
    path: plannedTrip,
    world: 'choice-of-services',
    goOn: (page) => openOptions(page, 'radio'),
  },
  {
    name: 'Other times for a trip',
    path: plannedTrip,
    world: 'choice-of-services',
    async goOn(page) {
      await openOptions(page, 'radio')
      // Needs the trip that is being planned, so it is reached from within and not by the entry's
      // own address. The id is that of Ferrow Flex.
      await goWithin(page, `/modals/plan-trip/alternatives?serviceId=${service.id}`)
      await page.getByRole('heading', { name: 'Alternative Times' }).waitFor()
    },
  },
  {
    name: 'Payment of a planned trip',
    path: plannedTrip,
    world: 'many-ways-to-pay',
    looksLikeAnother: true,
    async goOn(page) {
      await openOptions(page, 'radio')
      await goWithin(page, '/modals/plan-trip/payment-method')
      // `goWithin` returns as soon as the event is sent, when the new screen need not be there
      // yet, so its heading is waited for.
      await page.getByRole('heading', { name: 'Payment methods' }).waitFor()
    },
  },
  {
    name: 'Confirmation of a trip',
    path: plannedTrip,
    world: 'many-trips',
    async goOn(page) {
      await openOptions(page, 'radio')
      await page.getByRole('button', { name: 'Select Ferrow Flex' }).click()
      // Waited for and not pressed, so the picture shows the trip before it is requested.
      await page.getByRole('button', { name: 'Request Ride' }).waitFor()
    },
  },
  {
    name: 'Agreement with a taxi firm',
    path: plannedTrip,
    world: 'outside-fleet',
    // Waits for the agreement's button by name, since another button on the way would satisfy the
    // role alone.
    goOn: (page) => openOptions(page, 'button', 'Agree and Continue'),
  },
  { name: 'Host selection', path: '/dev/host-select', world: 'town', isSignedOut: true },
  { name: 'Reviewer login', path: '/dev/reviewer-login', world: 'town', isSignedOut: true },
  { name: 'Developer menu', path: '/dev', world: 'town', isSignedOut: true },
  { name: 'Not found', path: '/no-such-page', world: 'town', isSignedOut: true },
  {
    name: 'No connection',
    path: '/',
    world: 'town',
    isSignedOut: true,
    async goOn(page) {
      // Fails the requests with `/v1/` in their address and lets others through, so the page still
      // loads but gets no answers from there.
      await page.route('**/v1/**', (route) => route.abort())
      // The first opening came before the requests were cut off; only a new start meets the broken
      // connection.
      await page.reload()
      await page.getByRole('button', { name: 'Retry' }).waitFor()
    },
  },
]
