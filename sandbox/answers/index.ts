import { buses } from './buses'
import { cases } from './cases'
import { charges } from './charges'
import { countries } from './countries'
import { devices } from './devices'
import { estimates } from './estimates'
import { farePasses } from './farePasses'
import { favoriteLocations } from './favoriteLocations'
import { fleets } from './fleets'
import { groupMemberships } from './groupMemberships'
import { journeys } from './journeys'
import { organizations } from './organizations'
import { payments } from './payments'
import { placeLookups } from './places'
import { promos } from './promos'
import { recurrences } from './recurrences'
import { reports } from './reports'
import { requests } from './requests'
import { reviews } from './reviews'
import { riderAccount } from './rider'
import { riderApp } from './riderApp'
import { services } from './services'
import { signingIn } from './signIn'
import { singleSignOn } from './singleSignOn'
import { start } from './start'
import { tickets } from './tickets'
import { uploads } from './uploads'
import { vehicleRental } from './vehicleRental'
import { wallet } from './wallet'
import type { Answer } from '../core/answer'

/** Everything that the platform answers under "/v1". The first answer that fits a path gives it. */
export const platformAnswers: readonly Answer[] = [
  ...start,
  ...signingIn,
  ...singleSignOn,
  ...riderAccount,
  ...groupMemberships,
  ...organizations,
  ...countries,
  ...cases,
  ...devices,
  ...uploads,
  ...services,
  ...estimates,
  ...reports,
  ...requests,
  ...recurrences,
  ...reviews,
  ...journeys,
  ...fleets,
  ...payments,
  ...wallet,
  ...charges,
  ...promos,
  ...farePasses,
  ...tickets,
  ...favoriteLocations,
  ...placeLookups,
  ...buses,
  ...vehicleRental,
  ...riderApp,
]
