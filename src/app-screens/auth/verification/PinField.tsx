import { asField } from '@/design-system/fields/asField'

import { PinInput } from './PinInput'

/** A labelled one-time code. */
export const PinField = asField(PinInput)
