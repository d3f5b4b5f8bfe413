import type { ImpactStyle } from '@/device/haptics/types'

import { HapticsHelper } from './HapticsHelper'
import { PressArea } from './PressArea'
import type { PressAreaProps } from './pressArea.types'

export type HapticPressableProps = PressAreaProps & {
  /** Felt when the finger comes down. */
  haptic?: ImpactStyle | null
}

/** Everything that is tapped and isn't a `Button`. */
export const HapticPressable = ({
  haptic,
  accessibilityRole,
  onPressIn,
  ...rest
}: HapticPressableProps) => (
  <PressArea
    {...rest}
    accessibilityRole={accessibilityRole ?? 'button'}
    onPressIn={(event) => {
      onPressIn?.(event)
      HapticsHelper.impact(haptic)
    }}
  />
)
