/*
 * Gives schemas their titles and returns a new record under the same names, leaving the given
 * schemas unchanged.
 */
import type { Schema } from '@quillon/service-descriptions/builders'

/** Where a schema's title isn't its name; null where it has none. */
const otherTitles: Readonly<Record<string, string | null>> = {
  CaseForm: 'Form',
  CaseLetter: 'Letter',
  CaseSummary: null,
  CaseTimerEvents: 'CaseTimerEvent',
  DetectLanguageRequest: null,
  DetectLanguageResponse: null,
  FormContent: 'Form',
  JsonLogicRule: null,
  NullableAddress: 'Address',
  RecommendedObjectLink: null,
  RecommendedTag: null,
  TranslateTextRequest: null,
  TranslateTextResponse: null,
  TranslateTextsRequest: null,
  TranslateTextsResponse: null,
}

export const addTitles = (schemas: Record<string, Schema>): Record<string, Schema> =>
  Object.fromEntries(
    Object.entries(schemas).map(([name, schema]) => {
      // Compares with undefined because null has its own meaning: 'CaseForm' becomes 'Form',
      // 'Case' keeps its name and 'CaseSummary' gets no title.
      const title = otherTitles[name] === undefined ? name : otherTitles[name]
      // The schema is spread last, so a title of its own wins.
      return [name, title === null ? schema : { title, ...schema }]
    }),
  )
