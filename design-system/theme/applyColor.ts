/** A route's colour: transit data has it with or without "#", or not at all. */
export function applyColor(value: string | null | undefined, fallback: string): string {
  const color = value?.trim()
  if (!color) return fallback
  return color.startsWith('#') ? color : `#${color}`
}
