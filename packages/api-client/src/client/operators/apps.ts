/*
 * Calls for apps and their installations, webhooks, mobile apps, releases and feature flags. Most
 * of the work is declared as operation names and route tables; the written methods build request
 * bodies or reuse a generated operation. Mobile apps are read from two places, their own path and
 * a `whitelabel` path that adds release information.
 */
import { bodyOf } from '../bodyOf'
import { defineResource, listAt } from '../defineResource'

export class AppResource extends defineResource(['get', 'list', 'post', 'patch', 'del'], {
  patchClientSecret: 'PATCH app/apps/{id}/clientSecret',
}) {}

export class AppInstallationResource extends defineResource(['get', 'list', 'del']) {}

export class AppWebhookResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {
  /**
   * Names an organisation but no app, and drops the answer; `sendWebhookToApp` posts to the same
   * path with an `appId` and returns the body.
   */
  async sendWebhook(organizationId: string, body: unknown): Promise<void> {
    await this.agent.post(this.path('send'), { organizationId, body })
  }

  async sendWebhookToApp(appId: string, organizationId: string, body: unknown): Promise<unknown> {
    return bodyOf(this.agent.post(this.path('send'), { appId, organizationId, body }))
  }
}

export class OAuthAuthorizeResource extends defineResource(['post']) {}

export class WebhookResource extends defineResource(['get', 'list', 'post', 'patch', 'del']) {}

export class LyftInstallationResource extends defineResource([], {
  post: 'POST lyft/install -> nothing',
}) {}

export class MobileAppResource extends defineResource(['get', 'list', 'post', 'patch', 'del'], {
  getWithReleaseInfo: 'GET whitelabel/mobileApps/{id}',
  deleteOrganizationLink: 'DELETE mobileApps/{id}/organizations/{organizationId} -> nothing',
}) {
  /**
   * The initialiser runs after the base constructor and captures the agent of that moment, so
   * assigning another agent later wouldn't reach this list.
   */
  readonly listWithReleaseInfo = listAt('whitelabel/mobileApps', this.agent)

  /**
   * Reuses `list` with a `search` parameter, so it reads the plain path, without release
   * information.
   */
  async search(text: string): Promise<unknown> {
    return this.list({ search: text })
  }

  /**
   * The organisation goes in the body here, but in the path when `deleteOrganizationLink` removes
   * the link.
   */
  async postOrganizationLink(id: string, organizationId: string): Promise<void> {
    await this.agent.post(this.path(id, 'organizations'), { organizationId })
  }
}

export class MobileAppReleaseResource extends defineResource([
  'get',
  'post',
  'patch',
  'delete',
  'list',
]) {}

export class FeatureEntitlementResource extends defineResource([], {
  getFeatureEntitlement: 'GET featureEntitlement/{id}',
}) {}

export class FeatureFlagResource extends defineResource(['list'], {
  importFeatureFlags: 'POST featureFlags/import -> answer',
  getImportDetails: 'GET featureFlags/import -> answer',
  enableFeatureFlagOrganization: 'PATCH featureFlags/{id}/action/enable -> nothing',
  disableFeatureFlagOrganization: 'PATCH featureFlags/{id}/action/disable -> nothing',
}) {}

export class DodeResource extends defineResource(['post'], {
  createRecord: 'POST dode/createLead -> nothing',
}) {}
