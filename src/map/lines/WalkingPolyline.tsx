import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { OsType, platformKind } from '@/device/platform-kind'

import { Polyline } from './Polyline'
import type { WalkingPolylineInfo } from './WalkingPolylineInfo'

const dots = [0, 6]

/** A walk, as a row of dots. */
export const WalkingPolyline = ({ walkingInfo }: { walkingInfo: WalkingPolylineInfo | null }) =>
  walkingInfo && (
    <Polyline
      coordinates={walkingInfo.walkingPolyline}
      lineDashPattern={dots}
      lineCap="round"
      strokeWidth={platformKind === OsType.Android ? 6 : 3}
      strokeColor={ThemeColors.contentPrimary}
    />
  )
