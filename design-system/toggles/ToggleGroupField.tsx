import type { ReactNode } from 'react'

import { ToggleGroupInput, type ToggleGroupInputProps } from './ToggleGroupInput'
import { asField } from '../fields/asField'
import type { FieldProps } from '../fields/FieldWrapper'

/** Labelled toggles, such as the days on which a trip repeats. */
export const ToggleGroupField = asField(ToggleGroupInput) as <Value extends string>(
  props: FieldProps<ToggleGroupInputProps<Value>>,
) => ReactNode
