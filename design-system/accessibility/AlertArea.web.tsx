import { View } from 'react-native'

import type { AlertAreaProps } from './alertArea.types'

/** Browsers tell screen readers of an alert as it appears. */
export const AlertArea = ({ message: _message, ...rest }: AlertAreaProps) => (
  <View {...rest} role="alert" />
)
