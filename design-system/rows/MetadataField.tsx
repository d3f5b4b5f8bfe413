import { View } from 'react-native'

import { Text } from '../text/Text'

type Props = { label: string; value: string }

/** A fact that nobody edits, below its name. */
export const MetadataField = ({ label, value }: Props) => (
  <View>
    <Text variant="bodySmall" color="contentSecondary">
      {label}
    </Text>
    <Text variant="bodyMedium">{value}</Text>
  </View>
)
