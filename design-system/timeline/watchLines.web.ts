/*
 * Measures the lines in the browser, from the rectangles around the text's contents at each
 * layout.
 */
import type { WatchLines } from './watchLines.types'

export const watchLines: WatchLines = (onLines) => ({
  onLayout({ nativeEvent }) {
    const text = document.createRange()
    text.selectNodeContents((nativeEvent as unknown as { target: Node }).target)
    onLines(Array.from(text.getClientRects(), ({ width }) => width))
  },
})
