import { SelectInput } from './SelectInput'
import { asField } from '../fields/asField'

/** A labelled choice of one option, or of several. */
export const SelectField = asField(SelectInput)
