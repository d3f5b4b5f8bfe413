import { View } from 'react-native'

/** A fixed gap. */
export const Spacer = ({ size, horizontal }: { size: number; horizontal?: boolean }) => (
  <View style={horizontal ? { width: size } : { height: size }} />
)
