import { StyleSheet, View } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Spinner } from '@/design-system/states/Spinner'
import { st } from '@/locales'

import { ClearableInput, type ClearableInputProps } from '../fields/ClearableInput'

type Props = ClearableInputProps & { isLoading: boolean }

/** The field in which a rider looks for a single place. */
export const SetLocationHeader = ({ isLoading, ...rest }: Props) => (
  <View style={styles.row}>
    <ClearableInput
      {...rest}
      label={st.screens.setLocation.setLocationPlaceholder()}
      placeholder={st.screens.setLocation.setLocationPlaceholder()}
      leftSlot={isLoading ? <Spinner size={16} /> : <GlyphIconWrapper icon="magnifying-glass" />}
    />
  </View>
)

const styles = StyleSheet.create({ row: { paddingVertical: 8, paddingHorizontal: 16 } })
