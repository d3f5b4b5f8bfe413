/*
 * Tests that the case and letter schemas accept a minimal valid value and reject it once a
 * required field is gone. The samples are built up from shared pieces, so changing `stored` or
 * `body` affects several rows.
 */
import { satisfiesSchema } from '@quillon/schema'

import { CaseSchema, ICasePostBodySchema } from './case'
import { ICaseLetterResponseSchema } from './caseLetter'

const stored = { id: '1', createdAt: 1, updatedAt: 1 }
const body = { userId: 'u', caseTypeId: 't', note: null, createdInterface: null }
const record = {
  ...stored,
  ...body,
  statusId: 's',
  timerLimitTs: null,
  timerEvents: null,
  timerDeadlineTs: null,
  isArchived: false,
  priority: null,
}
const letter = {
  ...stored,
  caseId: 'c',
  letterId: 'l',
  file: { id: 'f', name: 'a.pdf', size: 1, format: 'pdf' },
  creatorId: null,
  status: 'active',
  sentById: null,
  sentTs: null,
  sentStatus: 'ready',
  mailingAddress: null,
}

// The `priority` row guards the override in `CaseSchema`: with the body's optional `priority`, the
// second expectation would fail, since undefined would pass.
test.each([
  ['a new case', ICasePostBodySchema, body, 'note'],
  ['a case', CaseSchema, record, 'priority'],
  ['a case', CaseSchema, record, 'isArchived'],
  ['a letter', ICaseLetterResponseSchema, letter, 'mailingAddress'],
])('%s passes, but not without its %4$s', (_name, schema, valid, key) => {
  expect(satisfiesSchema(valid, schema)).toBe(true)
  expect(satisfiesSchema({ ...valid, [key]: undefined }, schema)).toBe(false)
})
