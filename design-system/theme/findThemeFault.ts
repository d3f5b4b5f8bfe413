import { ThemeColorTokenNames } from '@quillon/design-tokens/tokenNames'

import { CustomThemeSchema } from './ThemeHelper'

const names: readonly string[] = ThemeColorTokenNames

/** What the app would pass over in an edition's theme file, so that it had other colours than the file says. */
export function findThemeFault(themeFile: unknown): string | undefined {
  const { data, error } = CustomThemeSchema.safeParse(themeFile)
  if (error) return error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`).join()
  if (!data.variants.default) return 'variants.default is missing'

  for (const [name, color] of Object.entries(data.variants.default.overrides)) {
    if (!names.includes(name)) return `there is no colour "${name}"`
    if (!/^#([\da-f]{3}|[\da-f]{6}|[\da-f]{8})$/i.test(color)) {
      return `${name}: "${color}" isn't "#" and hex digits`
    }
  }
  return undefined
}
