/** Texts by name, in groups of any depth. Names hold neither ":" nor ".". */
export type Catalogue = { readonly [name: string]: string | Catalogue }

/**
 * What fills the placeholders of a text. `context` also picks a variant of the text ("key_arrive"),
 * a numeric `count` one for its plural category ("key_other").
 */
export type TextValues = Readonly<Record<string, string | number | null | undefined>>

export type TextLeaf = {
  /** The text in the active language. A language code makes that language the active one first. */
  (values?: TextValues, languageCode?: string): string
  /** The text in another language, while the active one stays. */
  in(languageCode: string, values?: TextValues): string
}

/** A catalogue's tree, with a function in place of each text. */
export type Accessor<Texts> = {
  readonly [Name in keyof Texts]: Texts[Name] extends string ? TextLeaf : Accessor<Texts[Name]>
}

/**
 * Members are made when they are first read: a catalogue has well over a thousand texts, and a
 * screen needs a handful. The view has no prototype, so that a name sent by a server finds a text
 * or nothing.
 */
export function makeTranslator<Texts extends Catalogue>(
  node: Texts,
  makeLeaf: (fullKey: string) => TextLeaf,
  separator = ':',
  prefix = '',
): Accessor<Texts> {
  const view = Object.create(null) as Accessor<Texts>
  for (const name of Object.keys(node)) {
    let member: TextLeaf | Accessor<Catalogue> | undefined
    Object.defineProperty(view, name, {
      get: () => (member ??= makeMember(node[name]!, prefix + name)),
    })
  }
  return Object.freeze(view)

  function makeMember(value: string | Catalogue, fullKey: string) {
    return typeof value === 'string'
      ? makeLeaf(fullKey)
      : makeTranslator(value, makeLeaf, '.', fullKey + separator)
  }
}
