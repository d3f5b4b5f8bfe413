/*
 * Client classes for case types and what belongs to them: statuses, tags, object links and
 * templates. Types and statuses have flat paths and use the builders of GenericResource. Tags and
 * object links live below a case type, so their methods ask for its id and put it into the path
 * with pathBelow. Templates have no resource path of their own and write theirs out.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { defineOperations } from '@quillon/api-client/client/defineResource'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import { listBelow, pathBelow } from './below'
import type {
  CaseStatus,
  CaseType,
  CaseTypeObjectLink,
  CaseTypeTag,
  CaseTypeTemplateStatus,
} from '../records/caseTypes'
import type { CaseStatusQuery, CaseTypeQuery, PublicCaseTypeQuery } from '../records/queries'
import type { CaseObjectLinkType } from '../vocabulary/case'
import type { CaseTypeTemplate } from '../vocabulary/caseType'

/** A case type as anybody may see it. */
export type PublicCaseType = Pick<
  CaseType,
  'id' | 'name' | 'key' | 'riderInterfaceVisibility' | 'riderInterfaceName'
> & { forms: { id?: string; name?: string; description?: string; key?: string }[] }

export class CaseTypeResource extends GenericResource {
  readonly get = this.buildGet<CaseType>()
  readonly list = this.buildList<CaseType, CaseTypeQuery>()
  readonly post = this.buildPost<CaseType>()
  readonly patch = this.buildPatch<CaseType>()

  /**
   * Goes to a fixed public path and not to this.resource, and finds the case type by the query
   * instead of an id.
   */
  async getPublic(params: PublicCaseTypeQuery): Promise<PublicCaseType> {
    return bodyOf(this.agent.get('public/orvia/caseType', { params }))
  }
}

export class CaseStatusResource extends GenericResource {
  readonly get = this.buildGet<CaseStatus>()
  readonly list = this.buildList<CaseStatus, CaseStatusQuery>()
  readonly post = this.buildPost<CaseStatus>()
  readonly patch = this.buildPatch<CaseStatus>()
}

type OfCaseType = { caseTypeId: string }
/**
 * For a new tag title and order are required and the description may be left out; patch makes all
 * three optional.
 */
type TagFields = Pick<CaseTypeTag, 'title' | 'order'> & Partial<Pick<CaseTypeTag, 'description'>>

export class CaseTypeTagResource extends GenericResource {
  /**
   * Takes caseTypeId out of the parameters, since it belongs in the path; what remains is sent as
   * the query. With fetchAll the result holds the rows of all pages at once.
   */
  async list(
    { caseTypeId, ...params }: OfCaseType & ListQuery,
    fetchAll = false,
  ): Promise<ListResponse<CaseTypeTag>> {
    return listBelow(this, pathBelow(this.resource, caseTypeId), params, fetchAll)
  }

  async post(tag: TagFields, { caseTypeId }: OfCaseType): Promise<CaseTypeTag> {
    return bodyOf(this.agent.post(pathBelow(this.resource, caseTypeId), tag))
  }

  /**
   * The tag's own id comes first and the case type's last, in the second object; both are strings,
   * so the object keeps them from being swapped.
   */
  async patch(
    tagId: string,
    change: Partial<TagFields>,
    { caseTypeId }: OfCaseType,
  ): Promise<CaseTypeTag> {
    return bodyOf(this.agent.patch(pathBelow(this.resource, caseTypeId, tagId), change))
  }

  /**
   * Waits for the request so that a failure reaches the caller, but returns nothing.
   */
  async delete(tagId: string, { caseTypeId }: OfCaseType): Promise<void> {
    await this.agent.delete(pathBelow(this.resource, caseTypeId, tagId))
  }
}

/** `id` is that of the case type. */
type OfParent = { id: string }

export class CaseTypeObjectLinkResource extends GenericResource {
  async get(linkId: string, { id }: OfParent): Promise<CaseTypeObjectLink> {
    return bodyOf(this.agent.get(pathBelow(this.resource, id, linkId)))
  }

  /**
   * The answer holds data without skip, total or limit, so there is no fetchAll here as there is
   * for tags.
   */
  async list({ id, ...params }: OfParent & ListQuery): Promise<{ data: CaseTypeObjectLink[] }> {
    return bodyOf(this.agent.get(pathBelow(this.resource, id), { params }))
  }

  async post(
    link: { objectType: CaseObjectLinkType },
    { id }: OfParent,
  ): Promise<CaseTypeObjectLink> {
    return bodyOf(this.agent.post(pathBelow(this.resource, id), link))
  }

  /**
   * Only the order, a string, can change; the object type is settled when the link is posted.
   */
  async patch(
    linkId: string,
    change: { order: string },
    { id }: OfParent,
  ): Promise<CaseTypeObjectLink> {
    return bodyOf(this.agent.patch(pathBelow(this.resource, id, linkId), change))
  }

  async delete(linkId: string, { id }: OfParent): Promise<void> {
    await this.agent.delete(pathBelow(this.resource, id, linkId))
  }
}

export class CaseTypeTemplateResource extends defineOperations() {
  async list(): Promise<{ data: CaseTypeTemplateStatus[] }> {
    return bodyOf(this.agent.get('orvia/caseTypeTemplates'))
  }

  /**
   * Puts the template into the path, as in 'orvia/caseTypeTemplates/incident/activate', and
   * returns the case type that results. The caller chooses name and key; the template's own values
   * are not filled in here.
   */
  async activate(
    template: CaseTypeTemplate,
    body: { name: string; key: string; displayIdPrefix?: string | null },
  ): Promise<CaseType> {
    return bodyOf(this.agent.post(pathTo('orvia/caseTypeTemplates', template, 'activate'), body))
  }
}
