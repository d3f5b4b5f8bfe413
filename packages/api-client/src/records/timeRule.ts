import type { TimeRule as TimeRuleEntry, TimeRuleOverride } from '@quillon/domain-logic/timeRule'

import type { StoredRecord } from './storedRecord'

/** Operating hours that zones share. */
export type TimeRule = StoredRecord & {
  name: string
  rules: TimeRuleEntry[]
  ruleOverrides: TimeRuleOverride[]
}
