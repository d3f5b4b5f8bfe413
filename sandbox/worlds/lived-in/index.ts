import type { World } from '../../core/World'
import { addTipPolicy } from '../builders/review'
import { addFerrowTransit, addRobin } from '../ferrow'
import { addNotesOfYears } from './account'
import { addEntriesOfStaff, addNewcomer } from './entries'
import { addMoneyOfYears } from './money'
import { addRidesOfOthers } from './rides'
import { addRealTimetable } from './timetable'

/** An agency of many years, most of whose records neither Robin nor this app has made. */
export function addLivedIn(world: World) {
  const agency = addFerrowTransit(world)
  agency.organization.featureFlags.push(
    'recurringTrips',
    'recurringTripsInRider',
    'riderTripsReportGeneration',
  )
  const robin = addRobin(world, agency)
  // Less than a card can be charged.
  addTipPolicy(world, agency, { type: 'fixed', smallestTipAmountSuggestion: 25 })
  addEntriesOfStaff(world, agency)
  addRidesOfOthers(world, agency, robin)
  addNotesOfYears(world, agency, robin)
  addMoneyOfYears(world, agency, robin)
  addRealTimetable(world, agency)
  addNewcomer(world)
}
