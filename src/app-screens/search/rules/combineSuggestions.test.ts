import { dropSameNames } from './combineSuggestions'
import type { LocationSuggestion } from './LocationSuggestion'

test('a stop keeps its place when the next page brings another of its name', () => {
  const stops = ['1 Market', '2 Mill', '3 Market'].map((text) => {
    const [key, name] = text.split(' ')
    return { key, name } as LocationSuggestion
  })
  expect(dropSameNames(stops).map(({ key }) => key)).toEqual(['1', '2'])
})
