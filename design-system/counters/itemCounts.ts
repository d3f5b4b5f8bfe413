export type ItemCount<Type extends string = string> = { type: Type; count: number }

/** What one row may hold without a cap on all of them together. */
const usualMaximum = 99

/** A count for every type, in their order; counts of other types are dropped. */
export const countsOf = <Type extends string>(
  itemTypes: readonly Type[],
  items: readonly ItemCount<Type>[],
): ItemCount<Type>[] =>
  itemTypes.map((type) => ({ type, count: items.find((item) => item.type === type)?.count ?? 0 }))

/** How far one count may go while the others stay. */
export function maximumOf(
  count: number,
  counts: readonly ItemCount[],
  maxItems: number | undefined,
): number {
  if (!maxItems) return usualMaximum
  const total = counts.reduce((sum, item) => sum + item.count, 0)
  return maxItems - total + count
}
