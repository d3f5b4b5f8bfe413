import { Image } from 'react-native'

import type { FleetStub } from '@quillon/api-client/records/fleet'

import { IconCircle } from '@/design-system/icons/IconCircle'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

type Props = { fleet: Pick<FleetStub, 'logoUrl'>; size?: number }

/** A fleet's own picture, or a car. */
export const FleetIcon = ({ fleet: { logoUrl }, size = 32 }: Props) =>
  logoUrl ? (
    <Image
      source={{ uri: logoUrl }}
      resizeMode="contain"
      style={{ width: size, height: size, borderRadius: size / 2 }}
    />
  ) : (
    <IconCircle icon="car" size={size} backgroundColor={ThemeColors.interactivePrimary} />
  )
