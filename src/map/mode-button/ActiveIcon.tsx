import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { modeIcons, type MapButtonMode } from './MapButtonMode'

type Props = { mapMode: MapButtonMode; isActive: boolean; size?: number }

/** A mode's icon, blue while the camera shows what it says. */
export const ActiveIcon = ({ mapMode, isActive, size = 20 }: Props) => (
  <GlyphIconWrapper
    icon={modeIcons[mapMode]}
    size={size}
    color={isActive ? ThemeColors.accentBluePrimary : ThemeColors.contentPrimary}
  />
)
