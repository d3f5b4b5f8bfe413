/*
 * Client classes for appointments, their types and the calendars behind them. The ordinary calls
 * come from builders of GenericResource, typed by a record and its query; the handwritten methods
 * cover paths that those builders don't. Connecting a calendar takes two calls in order, postAuth
 * and then postCallback.
 */
import { bodyOf } from '@quillon/api-client/client/bodyOf'
import { defineOperations } from '@quillon/api-client/client/defineResource'
import { GenericResource } from '@quillon/http-client-utils/GenericResource'

import type {
  Appointment,
  AppointmentType,
  AvailabilityResponse,
  NylasAdminGrant,
  NylasOrganizationGrant,
} from '../records/appointments'
import type {
  AppointmentQuery,
  AppointmentTypeQuery,
  AvailabilityQuery,
  NylasAdminGrantQuery,
  NylasOrganizationGrantQuery,
} from '../records/queries'

export class AppointmentResource extends GenericResource {
  /**
   * Fields of a subclass are set once the base constructor has finished, so these builders can
   * rely on what it has set up.
   */
  readonly get = this.buildGet<Appointment>()
  readonly list = this.buildList<Appointment, AppointmentQuery>()
  readonly post = this.buildPost<Appointment>()
  readonly patch = this.buildPatch<Appointment>()

  /**
   * Posts to the path of the appointment followed by 'cancel', without a body. The answer is
   * dropped, so a caller who needs the new state has to get the appointment again.
   */
  async cancel(id: string): Promise<void> {
    await this.agent.post(this.path(id, 'cancel'))
  }
}

export class AppointmentTypeResource extends GenericResource {
  readonly get = this.buildGet<AppointmentType>()
  readonly list = this.buildList<AppointmentType, AppointmentTypeQuery>()
  readonly post = this.buildPost<AppointmentType>()
  readonly patch = this.buildPatch<AppointmentType>()

  /**
   * The id is that of the appointment type. The span goes in the query, where the service
   * description requires fromTs and toTs, both as numbers.
   */
  async getAvailability(id: string, params: AvailabilityQuery): Promise<AvailabilityResponse> {
    return bodyOf(this.agent.get(this.path(id, 'availability'), { params }))
  }
}

/** The calendars that administrators have connected. */
export class NylasAdminGrantResource extends GenericResource {
  readonly get = this.buildGet<NylasAdminGrant>()
  readonly list = this.buildList<NylasAdminGrant, NylasAdminGrantQuery>()
  readonly post = this.buildPost<NylasAdminGrant>()
  readonly patch = this.buildPatch<NylasAdminGrant>()
}

export class NylasOrganizationGrantResource extends GenericResource {
  readonly get = this.buildGet<NylasOrganizationGrant>()
  readonly list = this.buildList<NylasOrganizationGrant, NylasOrganizationGrantQuery>()
  readonly post = this.buildPost<NylasOrganizationGrant>()
  readonly patch = this.buildPatch<NylasOrganizationGrant>()
}

/** Connecting a calendar leads through a page of the calendar service and back. */
export class NylasAuthResource extends defineOperations() {
  /**
   * The first step: the caller sends the user on to authorizationUrl, which may be absent and has
   * to be checked before use.
   */
  async postAuth(body: {
    returnUrl: string
    email?: string
  }): Promise<{ authorizationUrl?: string }> {
    return bodyOf(this.agent.post('orvia/nylas/auth', body))
  }

  /**
   * The second step, with the code and state that came back from the calendar service; it results
   * in the grant.
   */
  async postCallback(body: { code: string; state: string }): Promise<NylasAdminGrant> {
    return bodyOf(this.agent.post('orvia/nylas/callback', body))
  }
}
