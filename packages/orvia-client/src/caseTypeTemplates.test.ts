/*
 * Asks each template lookup one question with a matching key and one with a key that doesn't
 * match, then repeats them with null or undefined in place of a template. The last test pins the
 * choices of the category field.
 */
import {
  getAvailableTemplates,
  getTemplateDefinition,
  isTemplateFormFieldKey,
  isTemplateFormKey,
  isTemplateObjectLink,
} from './caseTypeTemplates'

test('a template knows its form, its fields and its links', () => {
  expect(getAvailableTemplates()).toEqual(['incident'])
  expect(isTemplateFormKey('incident', 'incidentReport')).toBe(true)
  // 'incidents' is the key of the case type itself; the form has its own key, and the two must not
  // be mixed up.
  expect(isTemplateFormKey('incident', 'incidents')).toBe(false)
  expect(isTemplateFormFieldKey('incident', 'category')).toBe(true)
  expect(isTemplateFormFieldKey('incident', 'incidentReport')).toBe(false)
  expect(isTemplateObjectLink('incident', 'duty')).toBe(true)
  expect(isTemplateObjectLink('incident', 'rider')).toBe(false)
})

test('a case type without template has none of them', () => {
  expect(isTemplateFormKey(null, 'incidentReport')).toBe(false)
  expect(isTemplateFormFieldKey(undefined, 'category')).toBe(false)
  expect(isTemplateObjectLink(null, 'duty')).toBe(false)
})

test('an incident is filed under one of twenty reasons', () => {
  // Reads the third field by position, so a new field placed before category would break this
  // test.
  const category = getTemplateDefinition('incident')?.form.fields[2]
  expect(category?.choices).toHaveLength(20)
  expect(category?.choices?.[3]).toEqual({ value: 'doorToDoor', label: 'Delayed Door to Door' })
})
