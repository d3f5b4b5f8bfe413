import { SwitchInput } from './SwitchInput'
import { asField } from '../fields/asField'

/** A switch beside its label. */
export const SwitchField = asField(SwitchInput, {
  horizontalLabel: true,
  style: { paddingVertical: 12 },
})
