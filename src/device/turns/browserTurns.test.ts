import { takeTurn } from './index.web'

const wait = () => new Promise((resolve) => setTimeout(resolve, 1))

test.each([
  ['has no locks', undefined],
  ['denies them', { request: jest.fn().mockRejectedValue(new Error('denied')) }],
])(
  'where a browser %s, the window acts all the same, one turn after the other',
  async (_c, locks) => {
    Object.assign(globalThis, { navigator: { locks } })
    const course: string[] = []
    const act = (name: string) =>
      takeTurn('pay', async () => {
        course.push(`${name} begins`)
        await wait()
        course.push(`${name} ends`)
        if (name === 'a') throw new Error('refused')
      })
    const outcomes = await Promise.allSettled([act('a'), act('b')])
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'fulfilled'])
    expect(course).toEqual(['a begins', 'a ends', 'b begins', 'b ends'])
  },
)

test('what fails in its turn isn’t done again', async () => {
  const request = async (_name: string, act: () => unknown) => act()
  Object.assign(globalThis, { navigator: { locks: { request } } })
  const act = jest.fn().mockRejectedValue(new Error('refused'))
  await expect(takeTurn('pay', act)).rejects.toThrow('refused')
  expect(act).toHaveBeenCalledTimes(1)
})
