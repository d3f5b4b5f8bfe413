import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const AnnouncementStatus = defineEnum(['enabled', 'disabled', 'archived'])
export type AnnouncementStatus = EnumValue<typeof AnnouncementStatus>

export const AnnouncementIcon = defineEnum([
  'snowflake',
  'raindrops',
  'exclamationTriangle',
  'exclamationCircle',
  'carCrash',
  'subway',
  'bus',
  'ship',
  'taxi',
  'bicycle',
  'trees',
  'bullhorn',
  'badgePercent',
  'tag',
  'trafficLight',
])
export type AnnouncementIcon = EnumValue<typeof AnnouncementIcon>
