import { st } from '@/locales'

type Entry<Type extends string> = { type: Type; count: number }

/** "2 Adults, 1 Child". No child is plural, too. */
export const describeCounts = <Type extends string>(
  entries: readonly Entry<Type>[],
  toName: (entry: Entry<Type>) => string,
): string =>
  entries
    .map(({ type, count }) =>
      st.common.countedName({ count, name: toName({ type, count: count || 2 }) }),
    )
    .join(', ')
