/**
 * Input of `selectRole`: the web variant reads it, the other ignores it.
 */
export type SelectState = {
  label?: string
  required?: boolean
  hasError: boolean
}
