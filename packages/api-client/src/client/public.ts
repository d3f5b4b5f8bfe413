/*
 * Asks public routes for terms and mobile apps.
 */
import { bodyOf } from './bodyOf'
import { defineOperations } from './defineResource'
import { publicRoutes } from './operatorRoutes'

/** What anybody may ask, signed in or not. */
export class PublicResource extends defineOperations(publicRoutes) {
  async getTerms(
    params: { organizationId: string } | { mobileAppId: string },
  ): Promise<{ termsOfUseUrl: string; privacyPolicyUrl: string }> {
    // The union makes callers name an organisation or a mobile app.
    return bodyOf(this.agent.get('public/terms', { params }))
  }

  async listMobileAppClientIds(): Promise<unknown> {
    // listMobileApps comes from publicRoutes, so renaming it there breaks this call.
    return this.listMobileApps({ fields: 'clientId' })
  }
}
