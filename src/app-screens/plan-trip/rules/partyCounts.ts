import type { Count } from '@/app-core/routing/countMap'

/** Whether two lists want the same of everything, in whatever order. */
export function haveSameCounts<Type extends string>(
  one: readonly Count<Type>[],
  other: readonly Count<Type>[],
): boolean {
  const text = (counts: readonly Count<Type>[]) =>
    counts
      .filter(({ count }) => count > 0)
      .map(({ type, count }) => `${type}:${count}`)
      .sort()
      .join()
  return text(one) === text(other)
}

/** The list with another count of one type, which keeps its place. */
export function withCount<Type extends string>(
  counts: readonly Count<Type>[],
  type: Type,
  count: number,
): Count<Type>[] {
  const isListed = counts.some((each) => each.type === type)
  const changed = counts.map((each) => (each.type === type ? { type, count } : each))
  return (isListed ? changed : [...changed, { type, count }]).filter((each) => each.count > 0)
}
