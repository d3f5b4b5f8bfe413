/** How strongly the eye takes each channel. */
const channelWeights = [0.299, 0.587, 0.114]

/** Of a colour written as "#" and hex digits. */
export function isLight(color: string) {
  const digits = color.slice(1)
  const full = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits
  const brightness = channelWeights.reduce(
    (sum, weight, index) => sum + weight * parseInt(full.slice(2 * index, 2 * index + 2), 16),
    0,
  )
  return brightness >= 128
}
