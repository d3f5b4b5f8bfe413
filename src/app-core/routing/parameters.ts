import { z } from 'zod'

import { isPathInApp } from './addresses'

/** The kinds of route parameters. The router carries every one of them as text. */
export const text = z.string()

export const flag = text.transform((value) => value === 'true')

/** Never refused: what isn't a number reads as not-a-number, an empty text as 0. */
export const number = text.transform(Number)

/** Reads the number that a text begins with. */
export const decimal = text.transform(parseFloat)

export const numberBetween = (lowest: number, highest: number) =>
  number.pipe(z.number().min(lowest).max(highest))

export const textList = text.transform((value) => value.split(','))

/** Where a finished screen returns to. Links can carry it, so an address outside counts as none. */
export const pathInApp = text.transform((path) => (isPathInApp(path) ? path : undefined))
