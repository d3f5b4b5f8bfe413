/** How strongly the eye takes each channel. */
const channelWeights = [0.299, 0.587, 0.114]

/** Red, green and blue, up to 255, of a colour written as "#" and hex digits. */
function getChannels(color: string) {
  const digits = color.slice(1)
  const full = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits
  return channelWeights.map((_, index) => parseInt(full.slice(2 * index, 2 * index + 2), 16))
}

export function isLight(color: string) {
  const brightness = getChannels(color).reduce(
    (sum, channel, index) => sum + channel * channelWeights[index]!,
    0,
  )
  return brightness >= 128
}

/** Whether nobody sees one colour on the other, as white on nearly white. */
export function areAlike(color: string, ground: string) {
  const others = getChannels(ground)
  return getChannels(color).every((channel, index) => Math.abs(channel - others[index]!) < 40)
}

/** How much light a screen gives for a colour, up to 1. */
function getLuminance(color: string) {
  const [red, green, blue] = getChannels(color).map((channel) => {
    const share = channel / 255
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!
}

/** From 1 for two alike to 21 for black on white, as guidelines for accessible pages count. */
export function getContrast(color: string, ground: string) {
  const [darker, lighter] = [getLuminance(color), getLuminance(ground)].sort((a, b) => a - b)
  return (lighter! + 0.05) / (darker! + 0.05)
}
