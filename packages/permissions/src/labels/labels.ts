type Texts = readonly [name: string, description?: string]

/** Keeps a thing's name and its help text on one line, and hands them out as one table each. */
export function labels<Key extends string>(texts: Readonly<Record<Key, Texts>>) {
  const column = (textOf: (texts: Texts) => string) =>
    Object.fromEntries(
      Object.entries<Texts>(texts).map(([key, entry]) => [key, textOf(entry)]),
    ) as Readonly<Record<Key, string>>
  return {
    name: column(([name]) => name),
    description: column(([, description = '']) => description),
  }
}
