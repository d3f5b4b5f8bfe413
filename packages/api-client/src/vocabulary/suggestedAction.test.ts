/*
 * Runs SuggestedActionSchema over one valid suggestion and four that each break a single rule,
 * comparing the reported issue by its path.
 */
import { SuggestedActionSchema } from './suggestedAction'

const suggestion = { urgency: 'high', reasoning: 'The driver is ill', confidence: 1 }
/**
 * Sits on the limits that still pass: confidence 1, a break length of 0 and a window whose two
 * ends are both 60.
 */
const interruption = {
  ...suggestion,
  action: 'createInterruption',
  args: { breakLength: 0, earliestStartTs: 60, latestStartTs: 60, breakReasonType: 'break' },
}
/**
 * Has no slotType, so it isn't valid by itself; the case for an unknown action fails at the
 * discriminator before args matter.
 */
const relocation = { ...suggestion, action: 'editLocation', args: { location: 'Gate 2' } }

test.each([
  ['a break at an exact time', interruption, undefined],
  [
    'a break that begins after its latest start',
    { ...interruption, args: { ...interruption.args, earliestStartTs: 61 } },
    {
      path: ['args', 'earliestStartTs'],
      message: 'earliestStartTs must be less than or equal to latestStartTs',
    },
  ],
  ['more than certainty', { ...interruption, confidence: 1.01 }, { path: ['confidence'] }],
  [
    'a new place for a stop that belongs to no request',
    { ...relocation, args: { ...relocation.args, slotType: 'routeStop' } },
    { path: ['args', 'slotType'] },
  ],
  ['an unknown action', { ...relocation, action: 'honk' }, { path: ['action'] }],
])('%s', (_, value, issue) => {
  const { error } = SuggestedActionSchema.safeParse(value)
  // An array must also match in length here, so a second issue fails the case.
  if (issue) expect(error?.issues).toMatchObject([issue])
  else expect(error).toBeUndefined()
})
