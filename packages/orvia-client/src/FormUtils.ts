/*
 * Requires authentication for every form but a specialist one, so also for a form without a type.
 */
import { FormType } from './vocabulary/form'

export const FormUtils = {
  isAuthRequired: (form: { type?: FormType }) => form.type !== FormType.Specialist,
}
