import { describeService, securitySchemes } from '../builders/document'
import { get, page, patch, post, tagged } from '../builders/operations'
import { commas, standardParameters } from '../builders/parameters'
import {
  anyOf,
  bool,
  choice,
  closed,
  int,
  internal,
  list,
  nullable,
  num,
  open,
  str,
  uuid,
} from '../builders/schemas'
import { errorRecord } from '../common/errorRecord'

/** The fields that organisations add to the platform's records. */
export const CustomSchemaSpec = describeService({
  info: { version: 'v1', title: 'Tavro Custom Schema API', description: '' },
  operations: [
    ...tagged('Custom Field Groups', [
      post('/customSchemas/fieldGroups', 'POST-customSchemas-fieldGroups', {
        internal,
        201: 'CustomFieldGroupResponse',
      }),
    ]),

    ...tagged('Custom Fields', [
      get('/customSchemas/fields', 'LIST-customSchemas-fields', {
        internal,
        query: [
          'Limit',
          'Skip',
          'Ids',
          'FromCreatedAt',
          'ToCreatedAt',
          'OrderBy',
          'OrderDirection',
          { fieldGroupIds: commas(list(str())), status: str() },
        ],
        200: page('CustomFieldResponse', { isClosed: true, count: num() }),
      }),
      post('/customSchemas/fields', 'POST-customSchemas-fields', {
        body: closed({
          'type*': 'CustomFieldType',
          'fieldGroupId*': str(),
          'key*': str(),
          'label*': str(),
          isRequired: bool(),
          isSensitive: bool(),
          hint: str({ nullable }),
          textType: choice(['singleLine', 'multiLine', null], { nullable }),
          choices: list('CustomFieldChoice', { nullable }),
          calculationConfig: 'CalculationConfig',
          order: str(),
          riderInterfaceVisibility: 'CustomFieldVisibility',
          driverInterfaceVisibility: 'CustomFieldVisibility',
          isSearchable: bool(),
          allowMediaUploads: bool({ nullable }),
          additionalConfiguration: 'AdditionalConfiguration',
        }),
        201: 'CustomFieldResponse',
      }),
      get('/customSchemas/fields/{id}', 'GET-customSchemas-fields', { 200: 'CustomFieldResponse' }),
      patch('/customSchemas/fields/{id}', 'PATCH-customSchemas-fields', {
        body: closed({
          status: 'CustomFieldStatus',
          type: 'CustomFieldType',
          label: str(),
          isRequired: bool(),
          isSensitive: bool(),
          hint: str({ nullable }),
          choices: list('CustomFieldChoice', { nullable }),
          textType: choice(['singleLine', 'multiLine', null], { nullable }),
          calculationConfig: 'CalculationConfig',
          order: str(),
          riderInterfaceVisibility: 'CustomFieldVisibility',
          driverInterfaceVisibility: 'CustomFieldVisibility',
          isSearchable: bool(),
          allowMediaUploads: bool({ nullable }),
          additionalConfiguration: 'AdditionalConfiguration',
        }),
        200: 'CustomFieldResponse',
      }),
    ]),

    ...tagged('Native Objects', [
      get('/customSchemas/nativeObjectExtensions', 'GET-customSchemas-nativeObjectExtensions', {
        summary: 'The custom fields of each kind of record',
        200: 'NativeObjectsExtension',
      }),
    ]),

    ...tagged('Data Migration', [
      post('/customSchemas/dataMigration', 'POST-custom-fields-data-migration', {
        summary: 'Copies groups of custom fields into another organisation',
        internal,
        body: closed({
          'sourceOrganizationId*': uuid('the organisation copied from'),
          'destinationOrganizationId*': uuid('the organisation copied to'),
          'customFieldGroupIds*': list(uuid(), "the source's custom field groups to copy"),
        }),
        201: 'DataMigrationResponse',
      }),
      get('/customSchemas/dataMigration', 'GET-custom-fields-data-migration-models', {
        summary: 'The groups of custom fields that can be copied',
        internal,
        query: [{ organizationId: uuid('the source organisation') }],
        200: 'DataMigrationModelsResponse',
      }),
    ]),
  ],
  schemas: {
    CustomFieldResponse: closed({
      'id*': str(),
      'createdAt*': num(),
      'updatedAt*': num(),
      'status*': 'CustomFieldStatus',
      'type*': 'CustomFieldType',
      'fieldGroupId*': str(),
      'key*': str(),
      'label*': str(),
      'isRequired*': bool(),
      isSensitive: bool(),
      'hint*': str({ nullable }),
      'choices*': list('CustomFieldChoice', { nullable }),
      'textType*': choice(['singleLine', 'multiLine', null], { nullable }),
      calculationConfig: 'CalculationConfig',
      'order*': str(),
      'riderInterfaceVisibility*': 'CustomFieldVisibility',
      'driverInterfaceVisibility*': 'CustomFieldVisibility',
      isAvailableToDriverInterface: bool(),
      isAvailableToRiderInterface: bool(),
      isSearchable: bool(),
      allowMediaUploads: bool({ nullable }),
      additionalConfiguration: 'AdditionalConfiguration',
    }),
    // Which of the two applies follows from the field's `type`.
    AdditionalConfiguration: anyOf('AddressFieldConfig', 'SingleChoiceFieldConfig'),
    SingleChoiceFieldConfig: open(
      {
        displayType: choice(
          ['dropdown', 'radio'],
          'how the choice is shown; a dropdown when absent',
        ),
      },
      { nullable },
      'the configuration of a field whose `type` is `singleChoice`',
    ),
    AddressFieldConfig: open(
      {
        hideNameFields: bool('true hides the first-name and last-name inputs of the address entry'),
        defaultCountryCode: str(
          { nullable },
          "the ISO country code selected in advance while the address is empty; null selects the platform's default country",
        ),
        strictValidation: bool(
          'true: a required address must have its first address line, city, state, postal code and country, and an optional one must be either complete or empty',
        ),
      },
      { nullable },
      'the configuration of a field whose `type` is `address`',
    ),
    NativeObjectsExtension: closed({
      'rider*': 'NativeObjectsExtensionResponseEntry',
      'driver*': 'NativeObjectsExtensionResponseEntry',
      'groupMembership*': 'NativeObjectsExtensionResponseEntry',
      'vehicle*': 'NativeObjectsExtensionResponseEntry',
      'service*': 'NativeObjectsExtensionResponseEntry',
      'request*': 'NativeObjectsExtensionResponseEntry',
      duty: 'NativeObjectsExtensionResponseEntry',
      case: 'NativeObjectsExtensionResponseEntry',
      fleet: 'NativeObjectsExtensionResponseEntry',
      vendor: 'NativeObjectsExtensionResponseEntry',
      part: 'NativeObjectsExtensionResponseEntry',
      workOrder: 'NativeObjectsExtensionResponseEntry',
      issue: 'NativeObjectsExtensionResponseEntry',
      meterEntry: 'NativeObjectsExtensionResponseEntry',
    }),
    CustomFieldGroupResponse: closed({ 'id*': str() }),
    CustomFieldType: choice([
      'text',
      'number',
      'toggle',
      'singleChoice',
      'multipleChoice',
      'date',
      'datetime',
      'address',
      'location',
      'file',
      'files',
      'npsScore',
      'drawing',
      'phoneNumber',
      'passFail',
    ]),
    CustomFieldChoice: closed({ 'label*': str(), 'value*': str() }),
    CalculationConfig: closed({
      'enabled*': bool(),
      formula: open({}, 'a JSONLogic expression'),
      description: str(),
    }),
    CustomFieldVisibility: choice(['hidden', 'view', 'edit']),
    CustomFieldStatus: choice(['active', 'archived']),
    NativeObjectsExtensionResponseEntry: closed({
      'fieldGroupId*': str(),
      'fields*': list('CustomFieldResponse'),
    }),
    DataMigrationResponse: list(
      closed({
        'modelName*': choice(['customFieldGroups']),
        'successCount*': int(),
        'existingCount*': int(),
        'failedCount*': int(),
        errors: list(open({ 'message*': str(), 'name*': str() })),
      }),
    ),
    DataMigrationModelsResponse: closed({
      'customFieldGroups*': list(
        'DataMigrationModelItem',
        'the custom field groups of the source organisation',
      ),
    }),
    DataMigrationModelItem: closed({ 'id*': uuid(), 'name*': str() }),
    Error: errorRecord,
  },
  parameters: standardParameters,
  securitySchemes,
  tags: [{ name: 'Custom Field Groups' }, { name: 'Custom Fields' }, { name: 'Native Objects' }],
})
