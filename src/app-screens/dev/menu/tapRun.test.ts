import { addTap, noTaps, opensMenu } from './tapRun'

/** The taps that open the menu, counted from 1, when each comes so long after the one before. */
function openingTaps(pauses: number[]) {
  let now = 1_800_000_000_000
  let run = noTaps
  return pauses.flatMap((pause, index) => {
    now += pause
    const opens = opensMenu(run)
    run = addTap(run, now)
    return opens ? [index + 1] : []
  })
}

const quick = (taps: number) => Array<number>(taps).fill(300)

test.each([
  ['eleven quick taps', quick(11), []],
  ['a twelfth after a pause, which ends the run', [...quick(11), 5000, 300], [12]],
  ['further taps of the run', quick(13), [12, 13]],
  ['a pause amid the run', [...quick(5), 301, ...quick(11)], [17]],
])('%s', (_case, pauses, opening) => {
  expect(openingTaps(pauses)).toEqual(opening)
})
