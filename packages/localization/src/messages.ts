import type { TextLeaf, TextValues } from './accessor'

/** A text whose language is chosen when it is shown. */
export type LocalizableMessage = (languageCode?: string) => string

export function buildLocalizableMessage(
  message: string | TextLeaf,
  values: TextValues = {},
): LocalizableMessage {
  return typeof message === 'string'
    ? () => message
    : (languageCode) => message(values, languageCode)
}

/** The text of a value in a group of texts by enumeration value, whatever the active language. */
export function getTranslationFromEnum(
  value: string,
  node: Readonly<Record<string, TextLeaf>>,
  { lng }: { lng: string },
): string | undefined {
  return node[value]?.in(lng)
}

/** Makes a value safe as one member name of a catalogue key, where ":" and "." separate. */
export function replaceReservedSeparators(value: string | number) {
  return String(value).replace(
    /[:.]/g,
    (separator) => `%${separator.charCodeAt(0).toString(16).toUpperCase()}`,
  )
}
