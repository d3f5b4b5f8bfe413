import { makeAutoObservable, observableRef, runInAction } from 'mobx'

import type { GlobalMobileApp, LinkedOrganization } from '@quillon/api-client/records/mobileApp'
import type { Organization } from '@quillon/api-client/records/organization'
import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import type { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import type { PermissionType } from '@quillon/permissions/PermissionType'
import { Time } from '@quillon/time/Time'

import { LanguageHelper } from '@/locales/LanguageHelper'

import { noAccountServices, type AccountServices } from './AccountServices'
import { addLogin, findDeadLogins, isLogin, parseJwt, type OrgLoginData } from './loginList'
import { noteSession } from './noteSession'
import { RiderMeQueryKey } from './riderMeQuery'
import { sessionRecords } from './sessionRecords'
import { settleWithin } from './settleWithin'
import { ApiClientBuilder, type ApiClient } from '../clients/ApiClientBuilder'
import type { ClientConfiguration } from '../clients/ClientBuilderHelper'
import { connection } from '../clients/connection'
import { HostStore } from '../clients/HostStore'
import { validateHost } from '../clients/hostTrust'
import { Constants } from '../configuration/Constants'
import { Logger } from '../logging/Logger'
import { isRecord, isText, listOf, orNull } from '../persistence/savedValues'
import { StoreManager } from '../persistence/StoreManager'
import type { PersistedStore } from '../persistence/types'
import { queryClient } from '../queries/queryClient'

export type { OrgLoginData } from './loginList'

export const AuthenticatorLoadingKeys = {
  SelectOrganization: 'selectOrganization',
  LoginWithPhone: 'loginWithPhone',
  SetProfile: 'setProfile',
} as const

/** The rider waits for these calls behind the splash screen or a busy button. */
const waitedForSeconds = 30
/** Signing out, and starting, must not hang on a login that nobody needs right now. */
const triedInPassingSeconds = 8
const positionMilliseconds = 5000

/** Who is signed in where: one login per organisation, and all about the current one. */
export class RiderAuthenticatorStoreClass implements PersistedStore {
  readonly name = 'AuthenticatorStore'
  readonly keptFields = {
    userId: orNull(isText),
    userOrgToken: orNull(isText),
    organization: orNull(isRecord),
    permissions: orNull(listOf(isText)),
    rider: orNull(isRecord),
    orgLoginDataList: listOf(isLogin),
    regionalHost: orNull(isText),
  }
  readonly recordStorage = sessionRecords
  readonly locale = LanguageHelper.getCurrentLanguageCodeFull()

  userId: string | null = null
  /** The edition's own record, with the organisations that it serves. */
  globalApp: GlobalMobileApp | null = null
  organization: Organization | null = null
  permissions: PermissionType[] | null = null
  rider: RiderMeResponse | null = null
  orgLoginDataList: OrgLoginData[] = []

  private services = noAccountServices
  private runningLogout?: Promise<void>

  constructor() {
    makeAutoObservable<this, 'services' | 'runningLogout'>(this, {
      name: false,
      keptFields: false,
      recordStorage: false,
      locale: false,
      services: false,
      runningLogout: false,
      // What the server sent is only ever replaced whole.
      globalApp: observableRef,
      organization: observableRef,
      permissions: observableRef,
      rider: observableRef,
      orgLoginDataList: observableRef,
    })
  }

  /** Hands over what the session needs of the app's other stores and services. */
  wire(services: AccountServices) {
    this.services = services
  }

  /* Who and where */

  /** Bearer token of the current organisation. */
  get userOrgToken(): string | null {
    return connection.userOrgToken
  }

  private set userOrgToken(token: string | null) {
    connection.userOrgToken = token
  }

  /** API host of the current organisation's region; it outlives a sign-out. */
  get regionalHost(): string | null {
    return connection.regionalHost
  }

  private set regionalHost(host: string | null) {
    connection.regionalHost = host
  }

  isAuthenticated(): boolean {
    return Boolean(this.userOrgToken && this.organization && this.rider)
  }

  /** Whether the profile has what every trip needs. */
  isFullUser(rider: Pick<RiderMeResponse, 'id' | 'firstName' | 'lastName'> | null | undefined) {
    return Boolean(rider?.id && rider.firstName && rider.lastName)
  }

  isPartOfOrganization(organizationId: string): boolean {
    return this.findLinkedOrganization(organizationId) !== undefined
  }

  /** Whether the rider may book for others. */
  isRepresentative(): boolean {
    return this.services.hasRepresentees()
  }

  hasFeatureFlag(flag: FeatureFlag): boolean {
    return this.organization?.featureFlags.includes(flag) ?? false
  }

  getOrgLoginDataList(): OrgLoginData[] {
    return this.orgLoginDataList
  }

  getRider(): RiderMeResponse {
    return present(this.rider, 'User rider profile is not currently defined!')
  }

  getPermissions(): PermissionType[] {
    return present(this.permissions, 'Permissions are not currently defined!')
  }

  getOrganization(): Organization {
    return present(this.organization, 'Organization is not currently defined!')
  }

  getUserOrgToken(): string {
    return present(this.userOrgToken, 'User organization token is not currently defined!')
  }

  getRegionalHost(): string {
    return present(this.regionalHost, 'Regional host is not currently defined!`')
  }

  getRegionalApi(token: string): ApiClient {
    const host = present(this.regionalHost, 'API connection is not initialized')
    return this.buildClient({ host, token })
  }

  parseJwt(token: string) {
    return parseJwt(token)
  }

  /* Changes */

  setRegionalHost(host: string) {
    this.regionalHost = validateHost(host)
  }

  setUserId(userId: string) {
    this.userId = userId
  }

  setUserOrgToken(token: string) {
    this.userOrgToken = token
  }

  setRider(rider: RiderMeResponse) {
    queryClient.setQueryData(RiderMeQueryKey, rider)
    this.rider = rider
    this.nameRiderInReports()
  }

  addToLoginList(token: string) {
    this.orgLoginDataList = addLogin(this.orgLoginDataList, token)
  }

  removeCurrentOrgLoginData() {
    this.orgLoginDataList = this.orgLoginDataList.filter(
      ({ userOrgToken }) => userOrgToken !== this.userOrgToken,
    )
  }

  clear() {
    this.userId = null
    this.clearOrganization()
  }

  clearOrganization() {
    this.userOrgToken = null
    this.organization = null
    this.permissions = null
    this.rider = null
  }

  clearOrgLoginDataList() {
    this.orgLoginDataList = []
  }

  /* What the servers know */

  async fetchGlobalApp(): Promise<void> {
    const client = this.buildClient({ host: HostStore.getHost() })
    const globalApp = await client.global.getGlobalApp(Constants.MOBILE_APP_ID)
    runInAction(() => (this.globalApp = globalApp))
  }

  async fetchUserData(): Promise<RiderMeResponse> {
    const token = present(
      this.userOrgToken,
      'UserOrgToken not set, login first and select organization',
    )
    const isSameSession = noteSession()
    const { users } = this.getRegionalApi(token)
    const [{ permissions }, rider] = await Promise.all([
      users.getMePermissions(),
      users.getMeRider(),
    ])
    if (isSameSession()) {
      runInAction(() => {
        this.setRider(rider)
        this.permissions = permissions
        this.userId = rider.id
      })
    }
    return rider
  }

  async fetchOrganizationData(organizationId: string): Promise<Organization> {
    const token = present(
      this.userOrgToken,
      'UserOrgToken or globalAuthOrganization not set, login first',
    )
    const isSameSession = noteSession()
    const organization = await this.getRegionalApi(token).organizations.get(organizationId)
    if (isSameSession()) {
      runInAction(() => (this.organization = organization))
      this.nameRiderInReports()
    }
    return organization
  }

  /** Drops the logins that have expired or that their own region refuses. Never fails. */
  async removeExpiredTokens(): Promise<void> {
    const dead = await findDeadLogins(this.orgLoginDataList, Time.getNowTs(), (login) =>
      this.tryLogin(login),
    )
    const deadTokens = dead.map(({ userOrgToken }) => userOrgToken)
    // Whatever was added or removed meanwhile stays so.
    runInAction(() => {
      this.orgLoginDataList = this.orgLoginDataList.filter(
        ({ userOrgToken }) => !deadTokens.includes(userOrgToken),
      )
    })
  }

  private async tryLogin({ organizationId, userOrgToken }: OrgLoginData): Promise<void> {
    const linked = this.findLinkedOrganization(organizationId)
    const client = this.buildClient({
      host: linked ? validateHost(linked.apiHost) : (this.regionalHost ?? HostStore.getHost()),
      token: userOrgToken,
      timeoutSeconds: triedInPassingSeconds,
      isWatched: false,
    })
    try {
      const rider = await client.users.getMeRider()
      // The start needs this answer next, and needn't ask twice.
      if (userOrgToken === this.userOrgToken) queryClient.setQueryData(RiderMeQueryKey, rider)
    } catch (error) {
      if (userOrgToken === this.userOrgToken) {
        Logger.error('Failed to fetch rider, when removing expired tokens', { error })
      }
      throw error
    }
  }

  /** Brings the logins, the current organisation and its region up to date. */
  async refreshUserAndOrgData(): Promise<void> {
    await Promise.all([this.removeExpiredTokens(), this.refreshOrganization()])
  }

  private async refreshOrganization(): Promise<void> {
    const linked = this.organization && this.findLinkedOrganization(this.organization.id)
    if (!linked || !this.userOrgToken) return
    this.setRegionalHost(linked.apiHost)
    await this.fetchOrganizationData(linked.id)
  }

  /** Loads the stores that belong to the signed-in account; one that fails holds up no other. */
  async refreshSessionStores(withLocation = true): Promise<void> {
    const isSameSession = noteSession()
    const { getPosition, refresh, afterRefresh } = this.services
    const position = withLocation
      ? settleWithin(positionMilliseconds, getPosition, null)
      : Promise.resolve(null)
    await Promise.allSettled(refresh.map(async (load) => load(position)))
    if (isSameSession() && this.isAuthenticated()) afterRefresh()
  }

  /** Never fails. */
  async refreshStoreData(): Promise<void> {
    if (!this.userOrgToken) return
    try {
      await this.fetchGlobalApp()
      await this.refreshUserAndOrgData()
      await this.refreshSessionStores()
    } catch (error) {
      Logger.error('Failed to refresh store data', { error })
    }
  }

  /**
   * Signs out of the current organisation. With `removeCurrent` false its login stays, so that the
   * rider can come back to it without a code.
   */
  logout(removeCurrent = true): Promise<void> {
    this.runningLogout ??= this.signOut(removeCurrent).finally(() => {
      this.runningLogout = undefined
    })
    return this.runningLogout
  }

  /** A refusal that arrives while the rider leaves is no news. */
  get isSigningOut(): boolean {
    return this.runningLogout !== undefined
  }

  private async signOut(removeCurrent: boolean): Promise<void> {
    await queryClient.cancelQueries()
    const archiving = this.userOrgToken
      ? settleWithin(triedInPassingSeconds * 1000, this.services.archivePushDevice, undefined)
      : undefined
    if (removeCurrent) this.removeCurrentOrgLoginData()
    await Promise.all([archiving, this.removeExpiredTokens()])
    StoreManager.clearAccountStores()
  }

  private findLinkedOrganization(organizationId: string): LinkedOrganization | undefined {
    return this.globalApp?.linkedOrganizations.find(({ id }) => id === organizationId)
  }

  private buildClient(configuration: ClientConfiguration): ApiClient {
    return ApiClientBuilder.build({
      locale: this.locale,
      timeoutSeconds: waitedForSeconds,
      ...configuration,
    })
  }

  private nameRiderInReports() {
    Logger.setUser(this.rider?.id ?? 'UNKNOWN', {
      id: this.organization?.id ?? 'UNKNOWN',
      name: this.organization?.name ?? `UNKNOWN-${Constants.APP_NAME}`,
    })
  }
}

function present<Value>(value: Value | null, message: string): Value {
  if (value === null) throw new Error(message)
  return value
}

export const AuthenticatorHelper = new RiderAuthenticatorStoreClass()
