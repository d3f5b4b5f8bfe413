import type { CustomLinkType } from '@quillon/api-client/vocabulary/customLink'

import { added } from './newValues'
import type { Agency, World } from '../../core/World'
import { some } from '../../transit/rentalStations'
import { timetableAt } from '../../transit/trips'
import { addAnnouncement } from '../builders/announcement'
import { addBusAlert } from '../builders/busAlert'
import { addAgency } from '../builders/organization'
import { addRider } from '../builders/rider'

const links: [name: string, type: CustomLinkType, value: string][] = [
  ['Dispatch', 'phoneNumber', '514-555-0199 ext. 12'],
  ['Fares', 'webUrl', 'example.org/ferrow-transit/fares'],
  ['Write to us', 'emailAddress', ' Riders@example.org'],
  ['Chat with us', added('chat'), 'ferrow-transit'],
]

/** What the agency's staff have typed into the forms of its settings. */
export function addEntriesOfStaff(world: World, agency: Agency) {
  Object.assign(agency.organization, {
    phoneNumber: '1-800-RIDE-NOW',
    faqUrl: 'example.org/ferrow-transit/questions',
    termsUrl: 'www.example.org/ferrow-transit/terms',
  })
  agency.organization.featureFlags.push('enableGBFSTripPlanning', 'languageAndChannelPreferences')
  for (const [name, type, value] of links) {
    const { id, createdAt } = world.stamp()
    agency.customLinks.add({ id, createdAt, name, type, value })
  }
  addAnnouncement(world, agency, {
    title: 'The ferry runs again ',
    details: 'From 6 AM on.\n\n',
    openUrl: 'www.example.org/ferrow-transit/ferry',
    icon: added('ferry'),
  })
  addAlerts(world, agency)
  addGuide(world, agency)
  setUpServices(agency)
  agency.rentalStations[0]!.availableVehicles!.byType.push(some(2, added('tricycle')))
}

function addAlerts(world: World, agency: Agency) {
  const [, , tomorrow] = timetableAt(world.clock.now(), agency.organization.timezone).days
  addBusAlert(world, agency, {
    line: '1',
    alertHeaderText: 'No buses on Main Street tomorrow',
    alertEffect: 'NO_SERVICE',
    alertSeverityLevel: 'SEVERE',
    alertUrl: 'example.org/ferrow-transit/parade',
    effectiveStartDate: tomorrow!,
  })
  addBusAlert(world, agency, {
    line: '1',
    stop: 'Market Hall',
    alertHeaderText: 'Market Hall is closed: please board at the Town Hall',
    alertEffect: 'NO_SERVICE',
    alertSeverityLevel: 'WARNING',
  })
}

/** Its second page waits for somebody who speaks French. */
function addGuide(world: World, agency: Agency) {
  const pages = [
    { en: ['Welcome aboard', 'We drive you from door to door.'], fr: ['Bienvenue', 'À bord !'] },
    { en: ['Be at the kerb', 'Drivers wait for two minutes.'], fr: ['', ''] },
  ]
  agency.onboardingFlows.add({
    ...world.stamp(),
    steps: pages.flatMap((page, index) =>
      Object.entries(page).map(([language, [title = '', text = '']]) => ({
        id: world.draws.uuid(),
        index,
        title,
        text,
        language,
        imageUrl: '',
        imageAltText: '',
      })),
    ),
  })
}

/** Set up with the newer form, which leaves the older fields out. */
function setUpServices(agency: Agency) {
  for (const service of agency.services.all) {
    delete service.isAvailableToRiderInterface
    Object.assign(service, {
      externalName: '',
      description: '',
      maxAdvanceBookingSeconds: 30 * 86_400,
    })
  }
}

/** A second organisation, which has only just begun. */
export function addNewcomer(world: World) {
  const agency = addAgency(world, {
    name: 'Wendle Vale Volunteer Cars',
    color: '#7A3E1D',
    logoUrl: null,
    defaultCountry: 'UK',
    currency: 'gbp',
    timezone: 'Europe/London',
    phoneNumber: '01632 960199 (mornings)',
    termsUrl: 'example.org/wendle-vale/terms',
  })
  addRider(world, agency, {
    firstName: 'Robin',
    lastName: 'Hale',
    phoneNumber: '+441632960123',
    isPhoneNumberVerified: true,
    email: 'robin@example.org',
    isEmailVerified: true,
  })
}
