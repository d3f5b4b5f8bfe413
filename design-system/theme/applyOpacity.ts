/** Sets the alpha of a #RRGGBB or #RRGGBBAA colour; other forms are returned unchanged. */
export function applyOpacity(color: string, alpha: number): string {
  if (!/^#(.{6}|.{8})$/.test(color)) return color
  const clamped = Math.min(1, Math.max(0, alpha))
  const digits = Math.round(clamped * 255).toString(16)
  return color.slice(0, 7) + digits.padStart(2, '0').toUpperCase()
}
