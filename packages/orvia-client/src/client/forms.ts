/*
 * Client classes for forms, the sections they consist of and the forms filled in for a case. Those
 * three use the builders of GenericResource, and only forms can be deleted through them.
 * PublicResource stands apart: it has no single resource path, so its two methods take theirs from
 * Resources.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { defineOperations } from '@quillon/api-client/client/defineResource'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type { CaseForm, Form, FormContent, PublicOrviaForm } from '../records/forms'
import type {
  CaseFormQuery,
  FormContentQuery,
  FormQuery,
  PublicFormQuery,
} from '../records/queries'
import { Resources } from '../vocabulary/resources'

export class FormResource extends GenericResource {
  readonly get = this.buildGet<Form>()
  readonly list = this.buildList<Form, FormQuery>()
  readonly post = this.buildPost<Form>()
  readonly patch = this.buildPatch<Form>()
  readonly delete = this.buildDel()
}

export class FormContentResource extends GenericResource {
  readonly get = this.buildGet<FormContent>()
  readonly list = this.buildList<FormContent, FormContentQuery>()
  readonly post = this.buildPost<FormContent>()
  readonly patch = this.buildPatch<FormContent>()
}

export class CaseFormResource extends GenericResource {
  readonly get = this.buildGet<CaseForm>()
  readonly list = this.buildList<CaseForm, CaseFormQuery>()
  readonly post = this.buildPost<CaseForm>()
  readonly patch = this.buildPatch<CaseForm>()
}

/** Forms for people without an account. */
export class PublicResource extends defineOperations() {
  /**
   * The form is found by the query and not by an id in the path.
   */
  async getForm(params: PublicFormQuery): Promise<PublicOrviaForm> {
    return bodyOf(this.agent.get(Resources.PublicForm, { params }))
  }

  /**
   * Sends just the two ids and the answers in metadata. The created record isn't returned, so the
   * caller learns no more than that the request succeeded.
   */
  async postCaseForm(body: Pick<CaseForm, 'formId' | 'caseId' | 'metadata'>): Promise<void> {
    await this.agent.post(Resources.PublicCaseForms, body)
  }
}
