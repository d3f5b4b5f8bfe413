/*
 * Options for navigation stacks: a shared base without native headers, and two variants that add a
 * slide.
 */
import {
  SLIDE_FROM_BOTTOM_ANIMATION_CONFIG,
  SLIDE_FROM_RIGHT_ANIMATION_CONFIG,
} from '@/app-core/routing/transitions'

import { ThemeColors } from '../theme/ThemeColors'

/** Screens draw their own headers on the page's colour. */
export const stackOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: ThemeColors.backgroundSecondary },
} as const

/**
 * The animation's settings are spread last, so they win over a shared option of the same name.
 */
export const slideFromBottom = { ...stackOptions, ...SLIDE_FROM_BOTTOM_ANIMATION_CONFIG }
export const slideFromRight = { ...stackOptions, ...SLIDE_FROM_RIGHT_ANIMATION_CONFIG }
