/*
 * Describes the HTTP interface of the orvia service as data: every entry has a method, a path and
 * an operation id, with the query, body and answers that go with it. Schemas are built in place or
 * named by a string such as 'CaseStatus'. A '*' after a name marks a required field: 'returnUrl*'
 * and email in the auth body match the client's returnUrl and its optional email. Words such as
 * internal, nullable and ownPath are imported values, passed by shorthand. allOperations lists the
 * entries, and operations, the only export, calls it and settles the 'x-internal' mark.
 */
import {
  always,
  any,
  anyOf,
  anyone,
  app,
  as,
  binary,
  bool,
  choice,
  closed,
  commas,
  del,
  email,
  empty,
  get,
  int,
  internal,
  list,
  nullable,
  num,
  open,
  ownPath,
  page,
  patch,
  post,
  standardParameters,
  str,
  tagged,
  unique,
  uuid,
} from '@quillon/service-descriptions/builders'

/**
 * The names of the standard query parameters, which most lists spread before an object with
 * filters of their own. In a query a string therefore stands for a standard parameter and an
 * object for particular ones. A parameter added to standardParameters appears at once in the lists
 * that spread this; the case search, the case comments and the admin grants name theirs one by one
 * and have to be changed by hand. The caseTypeTags and caseTags lists pass it alone, having no
 * filters of their own.
 */
const listed = Object.keys(standardParameters)

/** An id; or nothing, for the cases that nobody handles. */
const assignedTo = {
  allowEmptyValue: true,
  schema: str({ pattern: '^([0-9a-fA-F-]{36})?$' }),
}
/**
 * 'null' is a word here and not the value null, since a query string carries only text. The list
 * of cases takes this choice either once or as a list, so both 'high' and a list of 'low' and
 * 'null' fit. It serves that filter alone: the bodies that create or update a case refer to the
 * schema 'CasePriority' instead, and a new priority has to be added in both places.
 */
const priority = choice(['null', 'low', 'medium', 'high', 'urgent'])

/** Of these alone the service doesn't say whether they are internal. */
const unmarked = ['LIST-orvia-caseObjectLinks', 'POST-orvia-caseObjectLinks']

/**
 * A function and not a constant, so each call builds a new list that a caller can alter without
 * touching another's list of entries. It also lets allOperations stand further down: that const is
 * read when operations is called, and a call made while this module is still loading would throw a
 * ReferenceError. The order of the entries is kept.
 */
export const operations = () =>
  allOperations().map(({ operation, ...rest }) => {
    // Compares by operation id, so an id that changes in the list below must change in unmarked
    // too, or the entry would silently get a mark. For the others ?? replaces only a missing mark:
    // 'LIST-orvia-cases' declares none and gets false, while a mark that is already there stays as
    // it is. The spread makes a copy and leaves the built operation alone.
    const marked = unmarked.includes(operation.operationId)
      ? operation
      : { ...operation, 'x-internal': operation['x-internal'] ?? false }
    // Whatever else the builder returned beside the operation passes through unchanged; only the
    // operation is exchanged.
    return { ...rest, operation: marked }
  })

/**
 * Takes the place of the standard limit in the reports: 10 rows when the caller gives none and
 * 5000 at most. Both report descriptions below use this same object, and each of them serves three
 * exports, so a change here reaches six operations.
 */
const reportLimit = int({ default: 10, max: 5000 })
/**
 * The common part of the allCasesReport exports for orvia, eligibility and quenda; each adds only
 * its path, id and summary. It is spread after the summary, so a summary put in here would
 * overwrite all three. Both ends of the received range are optional and are strings, unlike the
 * numeric fromTs of the data retention report. The spread is shallow: the three operations share
 * the query and the answer, and altering one of those in place would alter them for all.
 */
const allCasesReport = {
  internal,
  access: anyone,
  query: ['Skip', { limit: reportLimit, fromReceivedTs: str(), toReceivedTs: str() }],
  200: page('AllCasesReportExport'),
}
/**
 * The counterpart for the activity log, again spread into three exports. Here caseId is required,
 * so a request covers the log of one case, and there is no range of time to narrow it; a long log
 * is read in steps with Skip and the limit.
 */
const caseActivityLogReport = {
  internal,
  access: anyone,
  query: ['Skip', { limit: reportLimit, 'caseId*': uuid() }],
  200: page('CaseActivityLogReportExport'),
}

const allOperations = () => [
  ...tagged('CaseStatus', [
    get('/orvia/caseStatuses', 'LIST-orvia-case-statuses', {
      summary: 'List all case statuses',
      query: [...listed, { status: str(), caseTypeId: uuid() }],
      200: page('CaseStatus'),
    }),
    post('/orvia/caseStatuses', 'POST-orvia-case-statuses', {
      summary: 'Create a case status',
      body: closed({
        'label*': str(),
        'key*': str(),
        'theme*': str(),
        'stage*': choice(['inProgress', 'done']),
        'order*': str(),
        'caseTypeId*': uuid(),
        riderInterfaceLabel: str({ nullable }),
      }),
      201: 'CaseStatus',
    }),
    patch('/orvia/caseStatuses/{id}', 'PATCH-orvia-case-statuses', {
      summary: 'Update a case status',
      body: closed({
        label: str(),
        theme: str(),
        order: str(),
        status: 'CaseStatusStatus',
        stage: choice(['todo', 'inProgress', 'done']),
        riderInterfaceLabel: str({ nullable }),
        replacementId: uuid(),
      }),
      200: 'CaseStatus',
    }),
  ]),
  ...tagged('CaseType', [
    get('/orvia/caseTypes', 'LIST-orvia-caseTypes', {
      summary: 'List all case types',
      query: [
        ...listed,
        { status: str(), riderInterfaceVisibility: bool(), product: 'OrviaProductType' },
      ],
      200: page('CaseType'),
    }),
    post('/orvia/caseTypes', 'POST-orvia-caseTypes', {
      summary: 'Create a case type',
      body: closed({
        'name*': str(),
        'key*': str(),
        timerLimitTs: num({ nullable }),
        riderInterfaceVisibility: bool(),
        riderInterfaceName: str({ nullable }),
        defaultFormForOps: str({ nullable }),
        product: choice(['quenda', 'orvia'], { default: 'orvia' }),
        summaryPrompt: str({ nullable }),
        displayIdPrefix: str({ nullable }),
      }),
      201: 'CaseType',
    }),
    get('/orvia/caseTypes/{id}', 'GET-orvia-caseType', {
      summary: 'Retrieve a case type',
      200: 'CaseType',
    }),
    patch('/orvia/caseTypes/{id}', 'PATCH-orvia-caseType', {
      summary: 'Update a case type',
      body: closed({
        name: str(),
        status: 'CaseTypeStatus',
        timerLimitTs: num({ nullable }),
        riderInterfaceVisibility: bool(),
        riderInterfaceName: str({ nullable }),
        defaultFormKey: str({ nullable }),
        defaultFormForOps: str({ nullable }),
        summaryPrompt: str({ nullable }),
        displayIdPrefix: str({ nullable }),
        requireForm: bool(),
        secondaryFormKey: str({ nullable }),
      }),
      200: 'CaseType',
    }),
  ]),
  ...tagged('CaseTypeTemplate', [
    get('/orvia/caseTypeTemplates', 'LIST-orvia-caseTypeTemplates', {
      summary: 'List available case type templates and their activation status',
      200: open({ 'data*': list('CaseTypeTemplateStatus') }),
    }),
    post('/orvia/caseTypeTemplates/{template}/activate', 'POST-orvia-caseTypeTemplate-activate', {
      summary: 'Activate a case type template',
      path: { template: choice(['incident']) },
      body: closed({ 'name*': str(), 'key*': str(), displayIdPrefix: str({ nullable }) }),
      201: 'CaseType',
    }),
  ]),
  ...tagged('Import', [
    post('/orvia/caseTypes/{id}/import', 'IMPORT-orvia-cases', {
      summary: 'Import Cases',
      internal,
      access: anyone,
      body: as('multipart/form-data', open({ 'file*': binary() })),
      201: empty,
    }),
  ]),
  ...tagged('CaseTypeTag', [
    get('/orvia/caseTypes/{id}/tags', 'LIST-orvia-case-type-tags', {
      summary: 'List all tags for a case type',
      query: listed,
      200: page('CaseTypeTag'),
    }),
    post('/orvia/caseTypes/{id}/tags', 'POST-orvia-case-type-tags', {
      summary: 'Create a tag for a case type',
      body: closed({
        'title*': str({ min: 1, max: 50 }),
        description: str({ nullable }),
        'order*': str({ min: 1 }),
      }),
      201: 'CaseTypeTag',
    }),
    patch('/orvia/caseTypes/{id}/tags/{tagId}', 'PATCH-orvia-case-type-tags', {
      summary: 'Update a tag',
      body: closed({
        title: str({ min: 1, max: 50 }),
        description: str({ nullable }),
        order: str({ min: 1 }),
      }),
      200: 'CaseTypeTag',
    }),
    del('/orvia/caseTypes/{id}/tags/{tagId}', 'DELETE-orvia-case-type-tags', {
      summary: 'Delete a tag',
      204: empty,
    }),
  ]),
  ...tagged('CaseTypeObjectLink', [
    get('/orvia/caseTypes/{id}/links', 'GET-orvia-caseTypeObjectLinks', {
      summary: 'List enabled object link configurations for a case type',
      200: open({ 'data*': list('CaseTypeObjectLink') }),
    }),
    post('/orvia/caseTypes/{id}/links', 'POST-orvia-caseTypeObjectLink', {
      summary: 'Enable object linking for a case type',
      body: closed({ 'objectType*': 'CaseObjectLinkType' }),
      201: 'CaseTypeObjectLink',
    }),
    patch('/orvia/caseTypes/{id}/links/{linkId}', 'PATCH-orvia-caseTypeObjectLink', {
      summary: 'Update object link order',
      body: closed({ order: str({ min: 1 }) }),
      200: 'CaseTypeObjectLink',
    }),
    del('/orvia/caseTypes/{id}/links/{linkId}', 'DELETE-orvia-caseTypeObjectLink', {
      summary: 'Remove object link configuration',
      204: empty,
    }),
  ]),
  ...tagged('Cases', [
    get('/orvia/cases', 'LIST-orvia-cases', {
      summary: 'List all cases',
      query: [
        ...listed,
        {
          statusId: anyOf(uuid(), list(uuid())),
          userId: uuid(),
          caseTypeId: uuid(),
          assignedTo,
          fromTimerDeadlineTs: str(),
          toTimerDeadlineTs: str(),
          fromLastActivityAt: num(),
          toLastActivityAt: num(),
          riderInterfaceVisibility: bool(),
          stages: list(choice(['todo', 'inProgress', 'done'])),
          isArchived: bool(),
          formIds: list(uuid()),
          createdInterface: 'CaseCreatedInterface',
          product: 'OrviaProductType',
          priority: anyOf(priority, list(priority)),
        },
      ],
      200: page('Case'),
    }),
    post('/orvia/cases', 'POST-orvia-cases', {
      summary: 'Create a case',
      body: closed({
        'userId*': uuid(),
        'caseTypeId*': uuid(),
        note: str({ nullable }),
        timerEvents: list(any(), { nullable }),
        'createdInterface*': 'CaseCreatedInterface',
        priority: 'CasePriority',
        userType: 'UserType',
        formData: 'CaseFormData',
        tagIds: list(uuid()),
        objectLinks: list(open({ 'linkTypeId*': uuid(), 'objectId*': str() })),
      }),
      201: 'Case',
    }),
    post('/orvia/cases/apply-triage', 'POST-orvia-cases-apply-triage', {
      summary: 'Apply triage to multiple cases',
      body: closed({ 'caseIds*': list(uuid()) }),
      200: open({
        'appliedCount*': int(),
        errors: list(open({ 'caseId*': uuid(), 'message*': str() })),
      }),
    }),
    get('/orvia/cases/search', 'LIST-cases-search', {
      summary: 'Search cases',
      internal,
      query: [
        'Limit',
        'Ids',
        'FromCreatedAt',
        'ToCreatedAt',
        'Search',
        { userIds: commas(list(str())), product: 'OrviaProductType' },
      ],
      200: open({ data: list('CaseSearchItem') }),
    }),
    get('/orvia/cases/{id}', 'GET-orvia-case', { summary: 'Retrieve a case', 200: 'Case' }),
    patch('/orvia/cases/{id}', 'PATCH-orvia-case', {
      summary: 'Update a case',
      body: closed({
        userId: uuid(),
        statusId: uuid(),
        assignedTo: str({ nullable }),
        note: str({ nullable }),
        timerEvents: list(any(), { nullable }),
        isArchived: bool(),
        priority: 'CasePriority',
        userType: 'UserType',
      }),
      200: 'Case',
    }),
  ]),
  ...tagged('Case', [
    del('/orvia/cases/{id}', 'DELETE-orvia-case', { summary: 'Delete a case', 204: empty }),
  ]),
  ...tagged('CaseTag', [
    get('/orvia/cases/{id}/tags', 'LIST-orvia-case-tags', {
      summary: 'List all tags attached to a case',
      query: listed,
      200: page('CaseTag'),
    }),
    post('/orvia/cases/{id}/tags', 'POST-orvia-case-tags', {
      summary: 'Attach a tag to a case',
      body: closed({ 'caseTypeTagId*': uuid() }),
      201: 'CaseTag',
    }),
    del('/orvia/cases/{id}/tags/{tagId}', 'DELETE-orvia-case-tag', {
      summary: 'Remove a tag from a case',
      204: empty,
    }),
  ]),
  ...tagged('Comments', [
    get('/orvia/cases/{id}/comments', 'LIST-case-comments', {
      summary: 'List comments on a case',
      internal,
      access: app(),
      tags: ['Cases'],
      query: ['Limit', 'Skip', 'FromCreatedAt', 'ToCreatedAt', 'OrderBy', 'OrderDirection'],
      200: page('CommentResponse', { count: num() }),
    }),
    post('/orvia/cases/{id}/comments', 'POST-case-comments', {
      summary: 'Create a comment on a case',
      internal,
      tags: ['Cases'],
      body: closed({ 'content*': str() }),
      201: 'CommentResponse',
    }),
  ]),
  ...tagged('Cases', [
    get('/orvia/cases/{id}/links', 'LIST-orvia-caseObjectLinks', {
      summary: 'List all object links on a case',
      query: [{ objectType: 'CaseObjectLinkType', linkTypeId: uuid() }],
      200: open({ 'data*': list('CaseObjectLink') }),
    }),
    post('/orvia/cases/{id}/links', 'POST-orvia-caseObjectLinks', {
      summary: 'Create a link on a case',
      body: closed({ 'linkTypeId*': uuid(), 'objectId*': uuid() }),
      201: 'CaseObjectLink',
    }),
  ]),
  ...tagged('Forms', [
    get('/orvia/forms', 'LIST-orvia-forms', {
      summary: 'List all forms',
      query: [
        ...listed,
        { status: str(), caseTypeId: uuid(), type: choice(['rider', 'specialist']) },
      ],
      200: page('Form'),
    }),
    post('/orvia/forms', 'POST-orvia-forms', {
      summary: 'Create a form',
      body: closed({
        'name*': str(),
        'description*': str(),
        'key*': str(),
        'caseTypeId*': uuid(),
        'type*': 'FormType',
        'order*': str({ min: 1 }),
        displayName: str({ nullable, default: null }),
      }),
      201: 'Form',
    }),
    get('/orvia/forms/{id}', 'GET-orvia-forms', { summary: 'Retrieve a form', 200: 'Form' }),
    patch('/orvia/forms/{id}', 'PATCH-orvia-forms', {
      summary: 'Update a form',
      body: closed({
        name: str(),
        description: str(),
        status: 'FormStatus',
        type: 'FormType',
        order: str({ min: 1 }),
        displayName: str({ nullable, default: null }),
      }),
      200: 'Form',
    }),
    del('/orvia/forms/{id}', 'DELETE-orvia-forms', { summary: 'Delete a form', 204: empty }),
  ]),
  ...tagged('Form Contents', [
    get('/orvia/formContents', 'LIST-orvia-forms-contents', {
      summary: 'List all form content sections',
      query: [...listed, { formId: uuid(), status: str() }],
      200: page('FormContent'),
    }),
    post('/orvia/formContents', 'POST-orvia-forms-contents', {
      summary: 'Create a form content section',
      body: closed({
        'formId*': uuid(),
        name: str(),
        'order*': str(),
        'content*': str(),
        riderInterfaceVisibility: 'FormContentVisibility',
        type: 'FormContentType',
        'stage*': 'FormContentStage',
        conditions: list('ConditionBranchingRules', { nullable }),
      }),
      201: 'FormContent',
    }),
    get('/orvia/formContents/{id}', 'GET-orvia-forms-contents', {
      summary: 'Retrieve a form content section',
      200: 'FormContent',
    }),
    patch('/orvia/formContents/{id}', 'PATCH-orvia-forms-contents', {
      summary: 'Update a form content section',
      body: closed({
        status: 'FormContentStatus',
        name: str(),
        type: 'FormContentType',
        riderInterfaceVisibility: 'FormContentVisibility',
        order: str(),
        content: str(),
        conditions: list('ConditionBranchingRules', { nullable }),
      }),
      200: 'FormContent',
    }),
  ]),
  ...tagged('Case Forms', [
    get('/orvia/caseForms', 'LIST-orvia-case-forms', {
      summary: 'List all case forms',
      query: [...listed, { caseId: uuid(), formId: uuid(), formKey: str() }],
      200: page('CaseForm'),
    }),
    post('/orvia/caseForms', 'POST-orvia-case-forms', {
      summary: 'Create a case form',
      body: closed({
        'caseId*': uuid(),
        'formId*': uuid(),
        'metadata*': open(),
        smartScanFile: 'SmartScanFile',
        smartScanFiles: list('SmartScanFile', { nullable }),
      }),
      201: 'CaseForm',
    }),
    get('/orvia/caseForms/{id}', 'GET-orvia-case-forms', {
      summary: 'Retrieve a case form',
      200: 'CaseForm',
    }),
    patch('/orvia/caseForms/{id}', 'PATCH-orvia-case-forms', {
      summary: 'Update a case form',
      body: closed({
        metadata: open(),
        smartScanFile: 'SmartScanFile',
        smartScanFiles: list('SmartScanFile', { nullable }),
      }),
      200: 'CaseForm',
    }),
  ]),
  ...tagged('Letters', [
    get('/orvia/letters', 'LIST-orvia-letters', {
      summary: 'List all letters',
      query: [...listed, { status: str(), caseTypeId: uuid() }],
      200: page('Letter'),
    }),
    post('/orvia/letters', 'POST-orvia-letters', {
      summary: 'Create a letter',
      body: closed({
        'name*': str(),
        'content*': str(),
        'caseTypeId*': uuid(),
        mailingAddressFieldId: uuid({ nullable }),
        fileNameTemplate: str({ nullable }),
      }),
      201: 'Letter',
    }),
    get('/orvia/letters/{id}', 'GET-orvia-letters', {
      summary: 'Retrieve a letter',
      200: 'Letter',
    }),
    patch('/orvia/letters/{id}', 'PATCH-orvia-letters', {
      summary: 'Update a letter',
      body: closed({
        name: str(),
        content: str(),
        status: 'LetterStatus',
        mailingAddressFieldId: uuid({ nullable }),
        fileNameTemplate: str({ nullable }),
      }),
      200: 'Letter',
    }),
  ]),
  ...tagged('CaseLetters', [
    get('/orvia/caseLetters', 'LIST-orvia-case-letters', {
      summary: 'List all caseLetters',
      query: [
        ...listed,
        {
          caseId: uuid(),
          letterId: uuid(),
          creatorId: uuid(),
          status: str(),
          userId: uuid(),
          sentStatus: list('CaseLetterSentStatus'),
          fromSentTs: num(),
          toSentTs: num(),
          caseTypeId: uuid(),
          product: 'OrviaProductType',
        },
      ],
      200: page('CaseLetter'),
    }),
    post('/orvia/caseLetters', 'POST-orvia-case-letters', {
      summary: 'Create a caseLetter',
      body: closed({
        'caseId*': uuid(),
        'letterId*': uuid(),
        file: 'File',
        generationOptions: 'CaseLetterGenerationOptions',
      }),
      201: 'CaseLetter',
    }),
    get('/orvia/caseLetters/{id}', 'GET-orvia-case-letters', {
      summary: 'Retrieve a caseLetter',
      200: 'CaseLetter',
    }),
    patch('/orvia/caseLetters/{id}', 'PATCH-orvia-case-letters', {
      summary: 'Update a caseLetter',
      body: closed({
        status: 'CaseLetterStatus',
        sentStatus: 'CaseLetterSentStatus',
        sentTs: num({ nullable }),
        sentById: uuid({ nullable }),
      }),
      200: 'CaseLetter',
    }),
    post('/orvia/caseLetters/download', 'POST-orvia-case-letters-download', {
      summary: 'Download a selected group of Case Letters',
      internal,
      access: anyone,
      body: closed({
        'ids*': list(uuid(), { min: 1, max: 50, unique }),
        'labelStyle*': choice(['5160']),
      }),
      200: as('application/zip', binary()),
    }),
  ]),
  ...tagged('Exports', [
    get('/orvia/exports/allCasesReport', 'EXPORT-orvia-allCasesReport', {
      summary: 'Export All Case Logs',
      ...allCasesReport,
    }),
    get('/orvia/exports/caseActivityLogReport', 'EXPORT-orvia-caseActivityLogReport', {
      summary: 'Export Case Activity Log',
      ...caseActivityLogReport,
    }),
    get('/orvia/exports/dataRetentionReport', 'GET-exports-orvia-dataRetentionReport', {
      summary: 'Export Data Retention Report',
      internal,
      query: [{ fromTs: num(), scheduleIds: list(uuid(), { min: 1 }) }],
      200: open({ 'data*': list('DataRetentionExport') }),
    }),
  ]),
  ...tagged('OrganizationGrants', [
    get('/orvia/nylas/organizationGrants', 'LIST-orvia-nylas-organization-grants', {
      summary: 'List all organization grants',
      internal,
      query: [...listed, { organizationId: uuid(), grantId: uuid(), isEnabled: bool() }],
      200: page('NylasOrganizationGrant'),
    }),
    post('/orvia/nylas/organizationGrants', 'POST-orvia-nylas-organization-grants', {
      summary: 'Create an organization grant',
      internal,
      body: closed({ 'organizationId*': uuid(), 'isEnabled*': bool({ default: true }) }),
      201: 'NylasOrganizationGrant',
    }),
    get('/orvia/nylas/organizationGrants/{id}', 'GET-orvia-nylas-organization-grants', {
      summary: 'Retrieve an organization grant',
      internal,
      200: 'NylasOrganizationGrant',
    }),
    patch('/orvia/nylas/organizationGrants/{id}', 'PATCH-orvia-nylas-organization-grants', {
      summary: 'Update an organization grant',
      internal,
      body: closed({ isEnabled: bool() }),
      200: 'NylasOrganizationGrant',
    }),
  ]),
  ...tagged('Admin Grants', [
    get('/orvia/nylas/adminGrants', 'LIST-orvia-nylas-admin-grants', {
      summary: 'List all admin grants',
      internal,
      query: [
        'Limit10',
        'Skip',
        'Ids',
        'FromCreatedAt',
        'ToCreatedAt',
        'OrderBy',
        'OrderDirection',
        { userId: uuid(), grantId: uuid(), provider: 'NylasProvider' },
      ],
      200: page('NylasAdminGrant'),
    }),
    post('/orvia/nylas/adminGrants', 'POST-orvia-nylas-admin-grants', {
      summary: 'Create an virtual admin grant',
      internal,
      body: closed({
        'userId*': uuid(),
        'provider*': choice(['virtual-calendar']),
        'availability*': 'Availability',
      }),
      201: 'NylasAdminGrant',
    }),
    get('/orvia/nylas/adminGrants/{id}', 'GET-orvia-nylas-admin-grants', {
      summary: 'Retrieve an admin grant',
      internal,
      200: 'NylasAdminGrant',
    }),
    patch('/orvia/nylas/adminGrants/{id}', 'PATCH-orvia-nylas-admin-grants', {
      summary: 'Update an admin grant',
      internal,
      body: closed({ availability: 'Availability' }),
      200: 'NylasAdminGrant',
    }),
  ]),
  ...tagged('AppointmentTypes', [
    get('/orvia/appointmentTypes', 'LIST-orvia-appointmentTypes', {
      summary: 'List all appointment types',
      query: [...listed, { caseTypeId: uuid(), status: 'AppointmentTypeStatus' }],
      200: page('AppointmentType'),
    }),
    post('/orvia/appointmentTypes', 'POST-orvia-appointmentTypes', {
      summary: 'Create an Appointment Type',
      body: closed({
        'key*': str(),
        adminIds: list(uuid()),
        'caseTypeId*': uuid(),
        'formId*': uuid(),
        'theme*': 'AppointmentTypeTheme',
        'title*': str(),
        'description*': str(),
        'duration*': num(),
        interval: num(),
        'availability*': 'Availability',
        'location*': str(),
        emailsDisabled: bool({ default: true }),
      }),
      201: 'AppointmentType',
    }),
    get('/orvia/appointmentTypes/{id}', 'GET-orvia-appointmentTypes', {
      summary: 'Retrieve an Appointment Type',
      ownPath,
      200: 'AppointmentType',
    }),
    patch('/orvia/appointmentTypes/{id}', 'PATCH-orvia-appointmentTypes', {
      summary: 'Update an Appointment Type',
      ownPath,
      body: closed({
        adminIds: list(uuid()),
        status: 'AppointmentTypeStatus',
        theme: 'AppointmentTypeTheme',
        title: str(),
        description: str(),
        duration: num(),
        interval: num({ nullable }),
        availability: 'Availability',
        location: str(),
        emailsDisabled: bool(),
      }),
      200: 'AppointmentType',
    }),
    get('/orvia/appointmentTypes/{id}/availability', 'GET-orvia-appointmentTypes-availability', {
      summary: "Retrieve an Appointment Type's availability",
      ownPath,
      internal,
      query: [{ 'fromTs*': num(), 'toTs*': num() }],
      200: 'AvailabilityResponse',
    }),
  ]),
  ...tagged('Appointments', [
    get('/orvia/appointments', 'LIST-orvia-appointments', {
      summary: 'List all appointments',
      query: [
        ...listed,
        {
          appointmentTypeId: uuid(),
          caseId: uuid(),
          riderId: uuid(),
          adminId: uuid(),
          fromStartTs: num(),
          toStartTs: num(),
          fromEndTs: num(),
          toEndTs: num(),
          status: 'AppointmentStatus',
          showCancelled: bool(),
        },
      ],
      200: page('Appointment'),
    }),
    post('/orvia/appointments', 'POST-orvia-appointments', {
      summary: 'Book an Appointment',
      body: closed({
        'appointmentTypeId*': uuid(),
        'caseId*': uuid(),
        'adminId*': uuid(),
        'startTs*': num(),
        'endTs*': num(),
        'metadata*': open(),
      }),
      201: 'Appointment',
    }),
    get('/orvia/appointments/{id}', 'GET-orvia-appointments', {
      summary: 'Retrieve an Appointment',
      ownPath,
      200: 'Appointment',
    }),
    patch('/orvia/appointments/{id}', 'PATCH-orvia-appointments', {
      summary: 'Update an Appointment',
      ownPath,
      body: closed({ adminId: uuid(), startTs: num(), endTs: num() }),
      200: 'Appointment',
    }),
    post('/orvia/appointments/{id}/cancel', 'POST-orvia-appointments-cancel', {
      summary: 'Cancel an Appointment',
      ownPath,
      204: empty,
    }),
  ]),
  ...tagged('NylasAuth', [
    post('/orvia/nylas/auth', 'POST-orvia-nylas-auth', {
      summary: 'Authenticate with Nylas',
      internal,
      body: closed({ 'returnUrl*': str(), email: str() }),
      200: open({ authorizationUrl: str() }),
    }),
    post('/orvia/nylas/callback', 'POST-orvia-nylas-callback', {
      summary: 'Callback from Nylas',
      internal,
      access: anyone,
      body: closed({ 'code*': str(), 'state*': str() }),
      200: 'NylasAdminGrant',
    }),
  ]),
  ...tagged('Data Migration', [
    get('/orvia/dataMigration', 'GET-orvia-data-migration-models', {
      summary: 'Get resources',
      internal,
      query: [{ organizationId: uuid() }],
      200: 'DataMigrationModelsResponse',
    }),
    post('/orvia/dataMigration', 'POST-orvia-data-migration', {
      summary: 'Copy orvia resources from a source organization to a destination organization',
      internal,
      body: closed({
        'sourceOrganizationId*': uuid(),
        'destinationOrganizationId*': uuid(),
        'caseTypeIds*': list(uuid()),
      }),
      201: 'DataMigrationResponse',
    }),
  ]),
  ...tagged('Metrics', [
    get('/orvia/metrics', 'LIST-orvia-metrics', {
      summary: 'Retrieve orvia metrics based on specific types and time range',
      internal,
      access: anyone,
      query: [
        {
          'metricTypes*': list(choice(['cases', 'assignment', 'groupMemberships'])),
          'fromTs*': num(),
          'toTs*': num(),
          caseTypeIds: list(uuid(), { max: 300 }),
          adminIds: list(uuid(), { max: 300 }),
          groupIds: list(uuid(), { max: 300 }),
        },
      ],
      200: open({
        metrics: list(
          anyOf(
            'CaseMetricsResponse',
            'AssignmentMetricsResponse',
            'GroupMembershipMetricsResponse',
          ),
        ),
      }),
    }),
  ]),
  ...tagged('Public', [
    get('/public/orvia/caseType', 'GET-public-orvia-caseType', {
      summary: "Retrieve a case type's public metadata",
      internal,
      access: anyone,
      query: [{ 'caseTypeKey*': str(), 'organizationId*': uuid() }],
      200: open({
        'id*': str(),
        'name*': str(),
        'key*': str(),
        'forms*': list(open({ id: str(), name: str(), description: str(), key: str() })),
        riderInterfaceVisibility: bool(),
        riderInterfaceName: str({ nullable }),
      }),
    }),
    get('/public/orvia/form', 'GET-public-orvia-form', {
      summary: "Retrieve a case form's public information and structure",
      internal,
      access: anyone,
      query: [
        { 'organizationId*': uuid(), 'caseTypeKey*': str(), 'formKey*': str(), caseId: str() },
      ],
      200: 'PublicOrviaForm',
    }),
    post('/public/orvia/caseForms', 'POST-public-orvia-case-forms', {
      summary: 'Create a public case form',
      internal,
      access: anyone,
      body: closed({ 'formId*': str(), 'caseId*': str(), 'metadata*': open() }),
      201: empty,
      204: empty,
    }),
    post('/public/orvia/cases', 'POST-public-orvia-cases', {
      summary: 'Create a case from an external source',
      internal,
      access: anyone,
      body: always(
        closed({
          'organizationId*': uuid(),
          'caseTypeId*': uuid(),
          'contactInfo*': open({
            email: email({ nullable }),
            phone: str({ nullable }),
            firstName: str({ nullable }),
            lastName: str({ nullable }),
          }),
          priority: 'CasePriority',
          formData: 'CaseFormData',
        }),
      ),
      201: open({ 'caseId*': uuid() }),
      400: 'Error',
      404: 'Error',
      429: 'Error',
    }),
  ]),
  ...tagged('Case', [
    get('/orvia/cases/{id}/summary', 'GET-orvia-case-summary', {
      summary: 'Get case summary',
      ownPath,
      internal,
      200: 'CaseSummary',
    }),
    post('/orvia/cases/{id}/summary/refresh', 'POST-orvia-case-summary-refresh', {
      summary: 'Refresh case summary',
      ownPath,
      internal,
      body: closed({ promptOverride: str() }),
      200: 'CaseSummary',
    }),
    post(
      '/orvia/cases/{id}/summary/actions/{actionId}/apply',
      'POST-orvia-case-summary-action-apply',
      { summary: 'Apply a suggested action', ownPath, internal, 200: 'CaseSummary' },
    ),
    get('/orvia/cases/{id}/suggested-links', 'GET-orvia-case-suggested-links', {
      summary: 'Get suggested links for a case',
      ownPath,
      internal,
      200: open({
        data: list(
          open({
            objectId: uuid(),
            objectType: str(),
            linkTypeId: uuid(),
            matchReason: str(),
            metadata: open(),
            rawData: open(),
          }),
        ),
      }),
    }),
  ]),
  ...tagged('Translation', [
    post('/orvia/translate/text', 'POST-translate-text', {
      summary: 'Translate a single text string',
      internal,
      access: anyone,
      body: 'TranslateTextRequest',
      200: 'TranslateTextResponse',
    }),
    post('/orvia/translate/texts', 'POST-translate-texts', {
      summary: 'Translate multiple text strings',
      internal,
      access: anyone,
      body: 'TranslateTextsRequest',
      200: 'TranslateTextsResponse',
    }),
    post('/orvia/translate/detect', 'POST-translate-detect', {
      summary: 'Detect the language of a text string',
      internal,
      access: anyone,
      body: 'DetectLanguageRequest',
      200: 'DetectLanguageResponse',
    }),
  ]),
  ...tagged('Exports', [
    get('/orvia/exports/eligibility/allCasesReport', 'EXPORT-eligibility-allCasesReport', {
      summary: 'Export Eligibility All Case Logs',
      ...allCasesReport,
    }),
    get(
      '/orvia/exports/eligibility/caseActivityLogReport',
      'EXPORT-eligibility-caseActivityLogReport',
      {
        summary: 'Export Eligibility Case Activity Log',
        ...caseActivityLogReport,
      },
    ),
    get('/orvia/exports/quenda/allCasesReport', 'EXPORT-quenda-allCasesReport', {
      summary: 'Export Quenda All Case Logs',
      ...allCasesReport,
    }),
    get('/orvia/exports/quenda/caseActivityLogReport', 'EXPORT-quenda-caseActivityLogReport', {
      summary: 'Export Quenda Case Activity Log',
      ...caseActivityLogReport,
    }),
  ]),
  ...tagged('Cases', [
    del('/orvia/cases/{id}/links/{linkId}', 'DELETE-orvia-caseObjectLink', {
      summary: 'Delete a case object link',
      204: empty,
    }),
  ]),
]
