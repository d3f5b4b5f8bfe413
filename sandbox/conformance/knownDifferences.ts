/*
 * Lists the deviations that are accepted, each as a pattern for a reported line with its reason.
 * `checkExchange` drops the lines that match, so a pattern that is too wide would hide real drift.
 * That is why they name the operation or the fields as closely as they can.
 */
import { newValues } from '../worlds/lived-in/newValues'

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
  {
    line: /^GET-geocode answer: (error|partialMatch|locationType) is unknown$/,
    reason: 'They tell a precise position from a guess.',
  },
  {
    line: /answer: (data\[\]\.)?route\.(shortName|longName|color|textColor) is (unknown|missing)$/,
    reason: "The description calls them routeShortName and so on; these are the clients' names.",
  },
  {
    line: /^GET-estimates-services address: \w+ is unknown$/,
    reason: 'It is asked with all that the next question, about a service, needs too.',
  },
  {
    line: new RegExp(` answer: .* must be one of .*, not (${newValues.join('|')})$`),
    reason: 'The platform adds to its lists, of which older apps know nothing.',
  },
]

/**
 * One matching pattern is enough. For example, `LIST-stops address: ids is unknown` fits the first
 * and is dropped.
 */
export const isKnownDifference = (line: string) =>
  differences.some((difference) => difference.line.test(line))
