import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'

import { st } from '@/locales'

import { ThemeColors } from '../theme/ThemeColors'

/** Something is on its way. Phones know the name of a spinner under this property only. */
export const Spinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    accessibilityLabel={st.common.loading()}
    color={ThemeColors.contentPrimary}
    {...props}
  />
)
