import type { PartialPlanTripParams } from '@/app-core/routing/planTripParams'
import { SearchLocationType } from '@/app-core/routing/tripVocabulary'

import type { LocationSuggestion } from './LocationSuggestion'
import { getOtherSearchType, readEnd, tryBuildSuggestion } from './tripEnds'

const { Origin, Destination } = SearchLocationType

type End = { text: string; choice: LocationSuggestion | null }

export type SearchState = Readonly<Record<SearchLocationType, End>> & {
  /** The end whose text is searched. */
  searchType: SearchLocationType
  /** The last pick completed the trip, which goes on as soon as both ends are located. */
  isSubmitPending: boolean
}

export type SearchAction =
  | { do: 'search'; type: SearchLocationType }
  | { do: 'type'; type: SearchLocationType; text: string }
  | { do: 'choose'; choice: LocationSuggestion }
  /** The trip begins where the rider is: null while they are looked for. */
  | { do: 'find'; here: LocationSuggestion | null }
  /** The address of a place that was chosen without one has come. */
  | { do: 'name'; unnamed: LocationSuggestion; address: string }
  | { do: 'swap' }
  | { do: 'endSubmit' }

export function openSearch(
  params: PartialPlanTripParams,
  searchType?: SearchLocationType,
): SearchState {
  const open = (type: SearchLocationType): End => {
    const choice = tryBuildSuggestion(readEnd(params, type))
    return { text: choice?.name ?? '', choice }
  }
  const origin = open(Origin)
  return {
    origin,
    destination: open(Destination),
    searchType: searchType ?? (origin.choice ? Destination : Origin),
    isSubmitPending: false,
  }
}

/** A field that is left shows what the trip would take from it, not what was typed and never picked. */
const withChosenText = (end: End): End =>
  end.choice && end.text !== end.choice.name ? { ...end, text: end.choice.name } : end

/** What the place search holds after something that the rider did. */
export function changeSearch(state: SearchState, action: SearchAction): SearchState {
  const { searchType } = state
  switch (action.do) {
    case 'search':
      return action.type === searchType ? state : turnTo(action.type, state)
    case 'type': {
      const { type, text } = action
      const turned = type === searchType ? state : turnTo(type, state)
      const choice = text ? turned[type].choice : null
      return { ...turned, [type]: { text, choice }, isSubmitPending: false }
    }
    case 'choose': {
      const { choice } = action
      const next = { ...state, [searchType]: { text: choice.name, choice } }
      const other = getOtherSearchType(searchType)
      return next[other].choice ? { ...next, isSubmitPending: true } : turnTo(other, next)
    }
    case 'find':
      return { ...state, origin: { text: action.here?.name ?? '', choice: action.here } }
    case 'name': {
      const { unnamed, address } = action
      const choice = { ...unnamed, name: address, address }
      const name = (end: End): End =>
        end.choice === unnamed
          ? { text: end.text === unnamed.name ? address : end.text, choice }
          : end
      return { ...state, origin: name(state.origin), destination: name(state.destination) }
    }
    case 'swap':
      return swap(state)
    case 'endSubmit':
      return { ...state, isSubmitPending: false }
  }
}

const turnTo = (searchType: SearchLocationType, state: SearchState): SearchState => ({
  ...state,
  [state.searchType]: withChosenText(state[state.searchType]),
  searchType,
  isSubmitPending: false,
})

function swap(state: SearchState): SearchState {
  const other = getOtherSearchType(state.searchType)
  const { origin, destination } = turnTo(other, state)
  if (!origin.choice && !destination.choice) return turnTo(other, state)
  // An end that is still open is what the rider has to search.
  const next = !destination.choice ? Origin : !origin.choice ? Destination : other
  return {
    origin: destination,
    destination: origin,
    searchType: next,
    isSubmitPending: false,
  }
}
