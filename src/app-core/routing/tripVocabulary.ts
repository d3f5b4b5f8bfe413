import { z } from 'zod'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const TripType = defineEnum(['request', 'journey', 'estimate'])
export type TripType = EnumValue<typeof TripType>

/** Only booked trips have screens of their own. */
export const TripTypeSchema = z.enum([TripType.Request, TripType.Journey])
export type BookedTripType = z.infer<typeof TripTypeSchema>

/** How the time of a trip is meant. */
export const TripIntentType = defineEnum(['leaveNow', 'leaveAt', 'arriveBy'])
export type TripIntentType = EnumValue<typeof TripIntentType>

/** Which end of the trip a place search fills. */
export const SearchLocationType = defineEnum(['origin', 'destination'])
export type SearchLocationType = EnumValue<typeof SearchLocationType>

/** Which end of the trip a note is about. */
export const NoteType = defineEnum(['Pickup', 'Dropoff'])
export type NoteType = EnumValue<typeof NoteType>

export const NoteAction = defineEnum(['add', 'edit'])
export type NoteAction = EnumValue<typeof NoteAction>
