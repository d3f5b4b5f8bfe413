/** So many riders of one kind, or so many needs of one kind. */
export type Count<Type extends string = string> = { type: Type; count: number }

const parseCount = (text: string | undefined) => parseInt(text ?? '', 10)

/** Writes counts as a route carries them: "adult:2,child:1". */
export function serializeCountMap(list: readonly Count[] | undefined): string | undefined {
  if (!list?.length) return undefined
  return list
    .filter(({ count }) => count > 0)
    .map(({ type, count }) => `${type}:${count}`)
    .join(',')
}

/** Reads counts back; one piece that can't be read spoils the whole text. */
export function deserializeCountMap<Type extends string>(
  text: string | undefined,
  allowed?: readonly Type[],
): Count<Type>[] | undefined {
  if (!text?.trim()) return undefined
  const list = text.split(',').map((piece) => {
    const [type, count] = piece.split(':')
    return { type: type as Type, count: parseCount(count) }
  })
  const isReadable = list.every(
    ({ type, count }) => type && !isNaN(count) && (!allowed || allowed.includes(type)),
  )
  return isReadable ? list : undefined
}

export const serializeNumberMap = (map: ReadonlyMap<string, number> | undefined): string =>
  [...(map ?? [])].map(([key, value]) => `${key}:${value}`).join(',')

/** Reads a map back, without the pieces that can't be read. */
export function deserializeNumberMap(text: string | undefined): Map<string, number> {
  const map = new Map<string, number>()
  if (!text?.trim()) return map
  for (const piece of text.split(',')) {
    const [key = '', value] = piece.split(':')
    const number = parseCount(value)
    if (!isNaN(number)) map.set(key, number)
  }
  return map
}

export const createCountMap = <Type extends string>(
  counts: Partial<Record<Type, number>>,
): Count<Type>[] =>
  (Object.entries(counts) as [Type, number][])
    .map(([type, count]) => ({ type, count }))
    .filter(({ count }) => count > 0)

export const countMapToObject = <Type extends string>(
  list: readonly Count<Type>[] | undefined,
): Partial<Record<Type, number>> =>
  Object.fromEntries((list ?? []).map(({ type, count }) => [type, count])) as Partial<
    Record<Type, number>
  >
