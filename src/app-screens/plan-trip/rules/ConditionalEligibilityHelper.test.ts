import { runInAction } from 'mobx'

import type { ConditionalEligibility } from '@quillon/api-client/records/bookingOption'
import type { Organization } from '@quillon/api-client/records/organization'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

import { ConditionalEligibilityHelper } from './ConditionalEligibilityHelper'

const approval = (isMet: boolean) => ({ isMet })
const condition = (isMet: boolean, requiresValidation = false) => ({ isMet, requiresValidation })

test.each([
  ['no lists', {}, true],
  ['approvals met', { approvals: [approval(true)], groupConditions: [] }, true],
  ['an approval not met', { approvals: [approval(true), approval(false)] }, false],
  ['one condition of two met', { groupConditions: [condition(false), condition(true)] }, true],
  ['a condition to be checked', { groupConditions: [condition(false, true)] }, true],
  ['no condition met', { groupConditions: [condition(false)] }, false],
])('who may ride: %s', (_case, eligibility, isEligible) => {
  const decide = (featureFlags: string[]) => {
    runInAction(() => {
      AuthenticatorHelper.organization = { featureFlags } as Organization
    })
    return ConditionalEligibilityHelper.isEligible(eligibility as ConditionalEligibility)
  }
  expect(decide(['conditionalEligibility'])).toBe(isEligible)
  expect(decide([])).toBe(true)
})
