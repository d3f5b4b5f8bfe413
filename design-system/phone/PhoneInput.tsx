import { lazy, Suspense } from 'react'

import { loadPhones } from './loadPhones'
import type { TextInputProps } from '../inputs/TextInput'
import { AnimatedShimmer } from '../shimmer/AnimatedShimmer'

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
  disabled?: boolean
  readOnly?: boolean
  /** The two letters of the country to start with; guessed from the language if absent. */
  country?: string
  textInputProps?: TextInputProps
}

const PhoneControl = lazy(async () => ({ default: (await loadPhones()).PhoneControl }))

export const PhoneInput = (props: PhoneInputProps) => (
  <Suspense fallback={<AnimatedShimmer style={{ height: 60, borderRadius: 12 }} />}>
    <PhoneControl {...props} />
  </Suspense>
)
