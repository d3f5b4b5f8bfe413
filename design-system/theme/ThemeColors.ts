import themeFile from '@edition/customTheme.json'

import { ThemeHelper } from './ThemeHelper'

/** The colour tokens of this edition. Every colour on screen comes from here. */
export const ThemeColors = ThemeHelper.getThemeVariant(themeFile, 'default')
