import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const { Origin } = SearchLocationType

/** How both kinds of field, to type into and to press, tell the trip's ends apart. */
export const getPrompt = (type: SearchLocationType) =>
  type === Origin ? st.screens.search.whereFrom() : st.screens.search.whereTo()

export const EndGlyph = ({ type }: { type: SearchLocationType }) => (
  <GlyphIconWrapper
    icon={type === Origin ? 'circle' : 'square'}
    size={8}
    color={type === Origin ? ThemeColors.interactivePrimary : ThemeColors.accentRedPrimary}
    pointerEvents="none"
  />
)

/** The fields of a trip's ends stand on each other as one. */
export const joinedCorners = (type: SearchLocationType) =>
  type === Origin
    ? { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 }
    : { borderTopLeftRadius: 0, borderTopRightRadius: 0 }
