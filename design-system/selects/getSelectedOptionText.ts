export type SelectOptionItem = {
  /** Shown, and unique among the options. */
  label: string
  value: string
  /** A second line. */
  description?: string
}

export type SelectValue = string | readonly string[] | null | undefined

/** What a field shows of its value; nothing when nothing is chosen. */
export function getSelectedOptionText(
  value: SelectValue,
  options: readonly SelectOptionItem[],
  isMultiSelect = false,
): string | undefined {
  if (!value?.length) return undefined
  const labelOf = (wanted: unknown) => options.find((option) => option.value === wanted)?.label
  return isMultiSelect && Array.isArray(value) ? value.map(labelOf).join(', ') : labelOf(value)
}
