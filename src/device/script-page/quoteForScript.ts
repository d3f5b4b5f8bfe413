const escape = (character: string) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`

/** A value as a script within a page can hold it: no text in it ends the script early. */
export const quoteForScript = (value: string | null) =>
  JSON.stringify(value).replace(/[<\u2028\u2029]/g, escape)
