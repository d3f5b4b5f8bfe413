import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'
import { CaseStatusTheme } from '@quillon/orvia-client/vocabulary/case'

type PillColors = readonly [text: ThemeColorToken, background: ThemeColorToken]

export const caseStatusThemeMap: Readonly<Record<CaseStatusTheme, PillColors>> = {
  gray: ['accentGrayLowContrast', 'accentGrayHighContrastActive'],
  yellow: ['warningHighContrast', 'warningLowContrast'],
  blue: ['interactiveHighContrast', 'interactiveLowContrast'],
  red: ['negativeHighContrast', 'negativeLowContrast'],
  green: ['positiveHighContrast', 'positiveLowContrast'],
  purple: ['accentPurpleHighContrast', 'accentPurpleLowContrast'],
  coolGray: ['accentCoolGrayHighContrast', 'accentCoolGrayLowContrast'],
}

const isKnown = (theme: string | null): theme is CaseStatusTheme =>
  theme !== null && Object.hasOwn(caseStatusThemeMap, theme)

/** The platform may have colours that are newer than this list. */
export const getPillColors = (theme: string | null): PillColors =>
  caseStatusThemeMap[isKnown(theme) ? theme : CaseStatusTheme.CoolGray]
