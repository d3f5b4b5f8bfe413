/*
 * Passes on the line widths that native text layout events carry.
 */
import type { WatchLines } from './watchLines.types'

export const watchLines: WatchLines = (onLines) => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ width }) => width)),
})
