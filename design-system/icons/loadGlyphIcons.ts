import { Logger } from '@/app-core/logging/Logger'
import { loadFonts } from '@/device/fonts'

/** The icon font's family. */
export const GLYPH_FONT = 'Glyphs'

let loading: Promise<void> | undefined

/** Settles when icons can be drawn, or never will be: the app works without them. */
export const glyphIconsSettled = () =>
  (loading ??= loadFonts([{ family: GLYPH_FONT, file: require('./font/Glyphs.otf') }]).catch(
    (error: unknown) => Logger.warn('Failed to load icons', { error }),
  ))

/** Registers the app's icons. Called at the very start, so that the first screen has them. */
export function loadGlyphIcons() {
  void glyphIconsSettled()
}
