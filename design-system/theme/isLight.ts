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
