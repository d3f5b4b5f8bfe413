import { StyleSheet } from 'react-native'

import { usePhones } from './usePhones'
import type { TextInputProps } from '../inputs/TextInput'
import { AnimatedShimmer } from '../shimmer/AnimatedShimmer'
import { LoadedContent } from '../states/LoadedContent'

export type PhoneInputProps = Pick<TextInputProps, 'id' | 'accessibilityHint'> & {
  /** Taken once; a bare "1" stands for "+1". */
  initialValue?: string
  /** Given the number with its country's calling code, so far as it is typed. */
  onChange?: (number: string) => void
  /** The keyboard's own key to send the form. */
  onSubmit?: () => void
  label?: string
  error?: string
  required?: boolean
  isDisabled?: boolean
  readOnly?: boolean
  /** The two letters of the country to start with; guessed from the language if absent. */
  country?: string
  textInputProps?: TextInputProps
}

export const PhoneInput = (props: PhoneInputProps) => (
  <LoadedContent
    isInset
    query={usePhones()}
    placeholder={<AnimatedShimmer style={styles.placeholder} />}
  >
    {({ PhoneControl }) => <PhoneControl {...props} />}
  </LoadedContent>
)

const styles = StyleSheet.create({ placeholder: { height: 60, borderRadius: 12 } })
