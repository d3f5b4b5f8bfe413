/** The one field of a step has the focus at once, and keeps it when something must be mended. */
export const stepInputProps = { autoFocus: true, blurOnSubmit: false }
