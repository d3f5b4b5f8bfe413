/*
 * Lists the kinds of favourite location, with 'other' for the rest.
 */
import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const FavoriteLocationType = defineEnum([
  'home',
  'work',
  'community',
  'subway',
  'heart',
  'gym',
  'restaurant',
  'child',
  'school',
  'other',
])
export type FavoriteLocationType = EnumValue<typeof FavoriteLocationType>
