const smallestGap = 12

/** The gap between items that fill a row from edge to edge: two to six of them. */
export function getColumnGap(rowWidth: number, itemWidth: number) {
  const fitting = Math.floor((rowWidth + smallestGap) / (itemWidth + smallestGap))
  const count = Math.min(Math.max(fitting, 2), 6)
  return (rowWidth - itemWidth * count) / (count - 1)
}
