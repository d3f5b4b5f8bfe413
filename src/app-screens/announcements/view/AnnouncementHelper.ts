import type { AnnouncementIcon } from '@quillon/api-client/vocabulary/announcement'

import { glyphCodes } from '@/design-system/icons/glyphCodes'
import type { GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

const toGlyphName = (icon: AnnouncementIcon) =>
  icon.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`) as GlyphName

export const AnnouncementHelper = {
  /** A newer platform may name icons that this font doesn't have. */
  getAnnouncementIcon(icon: AnnouncementIcon): GlyphName | undefined {
    const name = toGlyphName(icon)
    return Object.hasOwn(glyphCodes, name) ? name : undefined
  },

  /** The edition's, unless the notice has one of its own. */
  getTitleBackground: (color?: string | null) =>
    color && /^#([\da-f]{3}|[\da-f]{6})$/i.test(color) ? color : ThemeColors.interactivePrimary,
}
