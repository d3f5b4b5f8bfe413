import { render, screen } from '@testing-library/react-native'

import { ConditionalEligibilityInfo } from './ConditionalEligibilityInfo'

test('what isn’t met is listed, but for what the platform doesn’t describe', () => {
  const fields = { type: 'wheelchair', min: 1, max: null } as const
  const approvals = [
    { isMet: false, approvalDetails: { type: 'accessibilityFeature', fields } as const },
    { isMet: false },
  ]
  render(<ConditionalEligibilityInfo conditionalEligibility={{ approvals }} />)
  expect(screen.getAllByText(/^•/).map(({ props }) => props.children)).toEqual([
    '• Wheelchair is required',
  ])
})
