/** Where the platform does otherwise than its own descriptions say, and why that stands. */
const differences: readonly { line: RegExp; reason: string }[] = [
  {
    line: /^LIST-\S+ address: ids is unknown$/,
    reason: 'Every list can be narrowed to some of its records, whether or not it says so.',
  },
  {
    line: /answer: addressComponents\.(unit|stateCode|countryCode) is unknown$/,
    reason: 'Address forms read them: a province is chosen by its code.',
  },
]

export const isKnownDifference = (line: string) =>
  differences.some((difference) => difference.line.test(line))
