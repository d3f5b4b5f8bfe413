import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** What a picker asks for. */
export const DateTimePickerMode = defineEnum(['date', 'datetime', 'time'], { DateTime: 'datetime' })
export type DateTimePickerMode = EnumValue<typeof DateTimePickerMode>

/** How a picker is drawn. */
export const DateTimeDisplay = defineEnum(['spinner', 'calendar', 'default'])
export type DateTimeDisplay = EnumValue<typeof DateTimeDisplay>
