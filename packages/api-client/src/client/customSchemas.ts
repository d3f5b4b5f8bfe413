/*
 * Combines generic operations on custom fields with two calls whose paths are written out in full,
 * independent of the path given to the constructor.
 */
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import { bodyOf } from './bodyOf'
import type { NativeObjectType } from '../vocabulary/customField'
import type { CustomField } from '../vocabulary/customFieldSchemas'

/** Fields that an organisation adds to the platform's own objects. */
export class CustomSchemaResource extends GenericResource {
  readonly get = this.buildGet<CustomField>()
  readonly list = this.buildList<CustomField>()
  readonly post = this.buildPost<CustomField>()
  readonly patch = this.buildPatch<CustomField>()

  /**
   * The result is partial: an object type may be absent, so check for it before reading `fields`.
   */
  async getNativeObjectExtensions(): Promise<
    Partial<Record<NativeObjectType, { fields: CustomField[] }>>
  > {
    return bodyOf(this.agent.get('customSchemas/nativeObjectExtensions'))
  }

  /**
   * Sends no body and leaves the answer's type unknown, so callers must narrow it before use.
   */
  async postCustomFieldGroup(): Promise<unknown> {
    return bodyOf(this.agent.post('customSchemas/fieldGroups'))
  }
}
