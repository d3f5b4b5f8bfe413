/*
 * Tables of cases for two pure functions: the size of a picture from fixed or relative sides, and
 * a font scale held within optional bounds.
 */
import { boundedScale } from './GlyphIconWrapper'
import { validateDimensions } from './validateDimensions'

type Arguments = Parameters<typeof validateDimensions>

// Sizes come in the order of the parameters: height before width, fixed before percentage. A fixed
// 0 doesn't clash with 50 %, whereas a percentage of 0 counts as given and yields '0%'.
test.each<[string, Arguments, object | string]>([
  ['fixed', [20, 30], { height: 20, width: 30 }],
  ['relative', [undefined, undefined, 50, 100], { height: '50%', width: '100%' }],
  ['a fixed height of zero is none', [0, undefined, 50, 0], { height: '50%', width: '0%' }],
  ['both heights', [20, undefined, 50], 'Both Fixed and Percentage values given for height'],
  ['both widths', [undefined, 20, 50, 50], 'Both Fixed and Percentage values given for width'],
  ['over 100 %', [undefined, undefined, 50, 101], 'Percentage value is out of range'],
  ['under 0 %', [undefined, undefined, -1, 50], 'Percentage value is out of range'],
  ['mixed', [20, undefined, undefined, 50], 'One of width or height not given'],
  ['one side only', [20], 'One of width or height not given'],
])('picture size: %s', (_case, sizes, expected) => {
  // A string is the message of the error to expect, an object the size.
  if (typeof expected === 'string') expect(() => validateDimensions(...sizes)).toThrow(expected)
  else expect(validateDimensions(...sizes)).toEqual(expected)
})

// Of 0.8 within 1 and 1.2 comes 1; bounds of 0 act like missing ones, so 1.5 stays 1.5.
test.each([
  [1.5, undefined, undefined, 1.5],
  [1.5, undefined, 1.2, 1.2],
  [0.8, 1, 1.2, 1],
  [1.5, 0, 0, 1.5],
])('font scale %s within %s and %s is %s', (scale, smallest, largest, expected) => {
  expect(boundedScale(scale, smallest, largest)).toBe(expected)
})
