import { fitSheet } from './fitSheet'

const phone = { windowHeight: 844, shares: [0.47, 0.7], keptFree: 120 } as const
const parts = { head: 59, footer: 184, least: 116 }

test.each([
  ['a usual phone', phone, parts, false, [397, 591]],
  ['a small phone', { ...phone, windowHeight: 640 }, parts, false, [359, 448]],
  ['large texts', phone, { head: 108, footer: 300, least: 200 }, false, [608]],
  [
    'a small phone’s keyboard',
    { ...phone, windowHeight: 640, keyboard: 280 },
    parts,
    true,
    [359, 448],
  ],
  ['a window of two hand’s breadths', { ...phone, windowHeight: 256 }, parts, true, [136]],
])(
  'the sheet has room for one option, or scrolls with its heading: %s',
  (_, room, held, isTight, heights) =>
    expect(fitSheet({ ...room, ...held })).toEqual({ isTight, heights }),
)
