/*
 * Client classes for cases and for the tags attached to them. CaseResource takes the ordinary
 * calls from the builders of GenericResource and adds methods for paths below one case, such as
 * comments, summary and links, and for paths that concern many cases, such as search and triage.
 * CaseTagResource needs the id of a case in its path and so goes through pathBelow and listBelow.
 */
import type { z } from 'zod'

import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'
import type { ListQuery, ListResponse } from '@quillon/http-client-utils/listing'
import { pathTo } from '@quillon/http-client-utils/pathTo'

import { listBelow, pathBelow } from './below'
import type {
  Case,
  CaseObjectLink,
  CaseSearchItem,
  CaseTag,
  CommentResponse,
} from '../records/cases'
import type { CaseSummary } from '../records/caseSummaries'
import type { CaseObjectLinkQuery, CaseQuery, CaseSearchQuery } from '../records/queries'
import type { ICasePostBodySchema } from '../schemas/case'
import { Resources } from '../vocabulary/resources'

export class CaseResource extends GenericResource {
  readonly get = this.buildGet<Case>()
  readonly list = this.buildList<Case, CaseQuery>()
  /**
   * The body's type is inferred from the schema, which is imported as a type only: the compiler
   * checks the body, but nothing validates it at run time here.
   */
  readonly post = this.buildPost<Case, z.infer<typeof ICasePostBodySchema>>()
  readonly patch = this.buildPatch<Case>()
  /**
   * Called del here, whereas the form resource calls the same builder's result delete.
   */
  readonly del = this.buildDel()

  /** Makes cases of one type from the rows of a CSV file. */
  async import(caseTypeId: string, file: Blob): Promise<void> {
    const form = new FormData()
    // The part must be named 'file', the name that the service description requires for the
    // import.
    form.append('file', file)
    // The import belongs to the case type, so the path starts from Resources.CaseTypes and not
    // from this resource.
    await this.agent.post(pathTo(Resources.CaseTypes, caseTypeId, 'import'), form)
  }

  async search(params: CaseSearchQuery): Promise<{ data: CaseSearchItem[] }> {
    return bodyOf(this.agent.get(this.path('search'), { params }))
  }

  async postCaseComment(caseId: string, comment: { content: string }): Promise<CommentResponse> {
    return bodyOf(this.agent.post(this.path(caseId, 'comments'), comment))
  }

  async listCaseComments(
    caseId: string,
    params?: ListQuery,
  ): Promise<ListResponse<CommentResponse>> {
    return bodyOf(this.agent.get(this.path(caseId, 'comments'), { params }))
  }

  async getSummary(caseId: string): Promise<CaseSummary> {
    return bodyOf(this.agent.get(this.path(caseId, 'summary')))
  }

  /**
   * The body has to be given even without an override; an empty object will do.
   */
  async refreshSummary(caseId: string, body: { promptOverride?: string }): Promise<CaseSummary> {
    return bodyOf(this.agent.post(this.path(caseId, 'summary', 'refresh'), body))
  }

  async applySuggestedAction(caseId: string, actionId: string): Promise<CaseSummary> {
    const path = this.path(caseId, 'summary', 'actions', actionId, 'apply')
    // The path says everything about the action, so the body is an empty object. The answer is the
    // whole summary, which can replace the one the caller holds.
    return bodyOf(this.agent.post(path, {}))
  }

  async listObjectLinks(
    caseId: string,
    params?: CaseObjectLinkQuery,
  ): Promise<{ data: CaseObjectLink[] }> {
    return bodyOf(this.agent.get(this.path(caseId, 'links'), { params }))
  }

  /**
   * linkTypeId says which kind of link it is and objectId what is linked.
   */
  async createObjectLink(
    caseId: string,
    link: { linkTypeId: string; objectId: string },
  ): Promise<CaseObjectLink> {
    return bodyOf(this.agent.post(this.path(caseId, 'links'), link))
  }

  async deleteObjectLink(caseId: string, linkId: string): Promise<void> {
    await this.agent.delete(this.path(caseId, 'links', linkId))
  }

  /**
   * Some cases may fail while others succeed: appliedCount counts the successes and errors, if
   * present, names each failed case with a message. A resolved promise therefore doesn't mean that
   * all went through.
   */
  async applyTriage(body: {
    caseIds: string[]
  }): Promise<{ appliedCount: number; errors?: { caseId: string; message: string }[] }> {
    return bodyOf(this.agent.post(this.path('apply-triage'), body))
  }
}

type OfCase = { caseId: string }

export class CaseTagResource extends GenericResource {
  /**
   * The case's id moves from the parameters into the path, and the rest becomes the query.
   */
  async list(
    { caseId, ...params }: OfCase & ListQuery,
    fetchAll = false,
  ): Promise<ListResponse<CaseTag>> {
    return listBelow(this, pathBelow(this.resource, caseId), params, fetchAll)
  }

  /**
   * A tag has to exist on the case type first; the body refers to it by caseTypeTagId.
   */
  async post(body: { caseTypeTagId: string }, { caseId }: OfCase): Promise<CaseTag> {
    return bodyOf(this.agent.post(pathBelow(this.resource, caseId), body))
  }

  async delete(tagId: string, { caseId }: OfCase): Promise<void> {
    await this.agent.delete(pathBelow(this.resource, caseId, tagId))
  }
}
