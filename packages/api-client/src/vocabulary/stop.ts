import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The icon of an on-demand stop, as a glyph of the icon font. */
export const StopIcon = defineEnum(
  [
    'home',
    'briefcase',
    'dumbbell',
    'graduation-cap',
    'star',
    'utensils',
    'train',
    'heart',
    'praying-hands',
  ],
  {
    Work: 'briefcase',
    Gym: 'dumbbell',
    School: 'graduation-cap',
    Restaurant: 'utensils',
    Community: 'praying-hands',
  },
)
export type StopIcon = EnumValue<typeof StopIcon>
