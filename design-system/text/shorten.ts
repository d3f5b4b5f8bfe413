/** A text of at most `length` characters. One that was cut ends in dots. */
export const shorten = (text: string, length: number): string =>
  text.length > length ? `${text.slice(0, length - 3)}...` : text
