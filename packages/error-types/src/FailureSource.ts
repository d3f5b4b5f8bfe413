import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** Where the failure of a ride on an outside fleet arose. */
export const FailureSource = defineEnum([
  'farovanProvider',
  'farovanProviderService',
  'farovanLimit',
  'farovanServiceValidation',
  'dispatchValidation',
  'unknown',
])
export type FailureSource = EnumValue<typeof FailureSource>
