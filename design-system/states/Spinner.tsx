import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

import { st } from '@/locales'

import { ThemeColors } from '../theme/ThemeColors'

/** Something is on its way. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    aria-label={st.common.loading()}
    color={ThemeColors.contentPrimary}
    {...props}
  />
)
