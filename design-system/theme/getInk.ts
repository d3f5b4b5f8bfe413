import { processColor } from 'react-native'

/** How much the eye sees of each channel's light. */
const channels = [
  { shift: 16, weight: 0.2126 },
  { shift: 8, weight: 0.7152 },
  { shift: 0, weight: 0.0722 },
]

/** Where black and white can be read equally well. */
const middle = 0.179

/** Of black 0, of white 1. */
function getLight(color: string) {
  const value = Number(processColor(color))
  return channels.reduce((sum, { shift, weight }) => {
    const share = ((value >>> shift) & 255) / 255
    return sum + weight * (share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4)
  }, 0)
}

/** From 1 for two that are alike to 21 for black on white. */
export function getContrast(color: string, ground: string) {
  const lights = [getLight(color), getLight(ground)]
  return (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05)
}

/**
 * Black or white, whichever can be read on a colour that no edition has chosen. Either way the contrast
 * is at least 4.5 : 1.
 */
export const getInk = (ground: string) => (getLight(ground) > middle ? '#000000' : '#FFFFFF')
