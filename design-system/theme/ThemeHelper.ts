import { z } from 'zod'

import { DarkThemeColors, LightThemeColors } from '@quillon/design-tokens/themeColors'
import type { ThemeColorToken } from '@quillon/design-tokens/tokenNames'

export const CustomThemeVariantSchema = z.object({
  base: z.enum(['light', 'dark']),
  overrides: z.record(z.string(), z.string()),
})

export const CustomThemeSchema = z.object({
  baseColor: z.string(),
  palette: z.array(z.string()),
  variants: z.record(z.string(), CustomThemeVariantSchema),
})

export type CustomThemeVariant = z.infer<typeof CustomThemeVariantSchema>

/** An edition may add colours of its own, so more names than the tokens can be looked up. */
export type ThemeColorMap = Readonly<Record<ThemeColorToken, string>> &
  Readonly<Record<string, string>>

export const ThemeHelper = {
  /** The named variant of an edition's theme file; the light colours when either is unusable. */
  getThemeVariant(themeFile: unknown, variantName: string): ThemeColorMap {
    const theme = CustomThemeSchema.safeParse(themeFile)
    const variant = theme.data?.variants[variantName]
    return variant ? ThemeHelper.compileVariant(variant) : LightThemeColors
  },

  compileVariant: ({ base, overrides }: CustomThemeVariant): ThemeColorMap => ({
    ...(base === 'dark' ? DarkThemeColors : LightThemeColors),
    ...overrides,
  }),
}
