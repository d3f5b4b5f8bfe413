/*
 * Pins the size, the ends and the sort letters of the default review tags, so that moving a tag
 * within its list shows up here.
 */
import { DEFAULT_REVIEW_TAGS } from './review'

test('an organisation starts with both kinds of tags, each in an order of its own', () => {
  // 9 positive and 11 negative tags.
  expect(DEFAULT_REVIEW_TAGS).toHaveLength(20)
  expect(DEFAULT_REVIEW_TAGS[0]).toEqual({
    key: 'aboveAndBeyond',
    type: 'positive',
    labels: {},
    order: 'b',
  })
  // Eleventh of the negative tags, so it takes the last letter.
  expect(DEFAULT_REVIEW_TAGS.at(-1)).toMatchObject({ key: 'transitConnection', order: 'l' })
  const appExperience = DEFAULT_REVIEW_TAGS.filter(({ key }) => key === 'appExperience')
  expect(appExperience.map(({ type, order }) => [type, order])).toEqual([
    ['positive', 'd'],
    ['negative', 'f'],
  ])
})
