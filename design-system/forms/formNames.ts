const reserved = ['__proto__', 'constructor', 'prototype']

/**
 * The form library reads names as paths into its values: "home.address" would be the address within
 * "home". Keys are whatever an administrator typed, so all but plain words travel in disguise.
 */
export const toName = (key: string) =>
  /^\w+$/.test(key) && !reserved.includes(key)
    ? key
    : `~${[...key].map((letter) => letter.codePointAt(0)).join('~')}`

const toKey = (name: string) =>
  name.startsWith('~') ? String.fromCodePoint(...(name.match(/\d+/g) ?? []).map(Number)) : name

const rename =
  (translate: (text: string) => string) =>
  <Value>(record: Readonly<Record<string, Value>>): Record<string, Value> =>
    Object.fromEntries(Object.entries(record).map(([text, value]) => [translate(text), value]))

export const withNames = rename(toName)
export const withKeys = rename(toKey)
