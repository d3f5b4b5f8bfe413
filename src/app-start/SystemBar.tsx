import { StatusBar } from 'react-native'

import { isLight } from '@/design-system/theme/isLight'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

/** The phone's clock and signs stand on the app's background. */
export const SystemBar = () => (
  <StatusBar barStyle={isLight(ThemeColors.backgroundPrimary) ? 'dark-content' : 'light-content'} />
)
