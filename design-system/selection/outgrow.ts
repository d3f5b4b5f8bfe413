const letterWidth = 9
const segmentPadding = 16

/** Whether an enlarged word of some label no longer fits into a segment, and would be broken. */
export function outgrow(labels: readonly string[], segmentWidth: number, fontScale: number) {
  if (fontScale <= 1) return false
  const words = labels.flatMap((label) => label.split(/\s/))
  const longest = Math.max(...words.map((word) => word.length))
  return longest * letterWidth * fontScale > segmentWidth - segmentPadding
}
