import { makeAutoObservable, observableRef, runInAction } from 'mobx'

import type { Service } from '@quillon/api-client/records/service'
import type { DisplayZone, Zone } from '@quillon/api-client/records/zone'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { ServiceStatus, ServiceType } from '@quillon/api-client/vocabulary/service'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { Logger } from '@/app-core/logging/Logger'
import { PagedDataHelper } from '@/app-core/queries/PagedDataHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { numberQuestions } from '@/app-core/session/numberQuestions'

import {
  getBookingModes,
  hasNotEnded,
  pickStoredFields,
  toServiceFilter,
  type PartiallyStoredService,
} from '../rules/bookableServices'

export type StoredZone = Pick<Zone, 'area' | 'serviceId' | 'direction'>

/** The on-demand services that riders can book now, and where they go. */
export class ServiceStoreClass {
  readonly name = 'ServiceStore'

  /** The services have been read since the rider signed in. */
  isLoaded = false
  /* By id; what the server sent is only ever replaced whole. */
  servicesMap: ReadonlyMap<string, PartiallyStoredService> = new Map()
  zonesMap: ReadonlyMap<string, StoredZone> = new Map()
  /** The zones as some organisations want them drawn, merged. */
  displayZonesMap: ReadonlyMap<string, Pick<DisplayZone, 'area'>> = new Map()

  isPoolingEnabled = false
  isLeaveNowAllowed = false
  isLeaveAtAllowed = false
  isArriveByAllowed = false

  private readonly askForServices = numberQuestions()
  private readonly askForZones = numberQuestions()
  private readonly askForDisplayZones = numberQuestions()

  constructor() {
    makeAutoObservable<this, 'askForServices' | 'askForZones' | 'askForDisplayZones'>(this, {
      name: false,
      servicesMap: observableRef,
      zonesMap: observableRef,
      displayZonesMap: observableRef,
      askForServices: false,
      askForZones: false,
      askForDisplayZones: false,
    })
  }

  areMultipleActiveServices(): boolean {
    return this.servicesMap.size > 1
  }

  /** Never fails: what can't be read stays as it was. */
  async update(): Promise<void> {
    try {
      await this.retrieveServices()
    } catch (error) {
      Logger.error('Error while updating services and zones', { error })
      return
    }
    await this.updateZones()
  }

  /** The same for the zones alone, which depend on the rider's groups. */
  async updateZones(): Promise<void> {
    try {
      await this.retrieveZones()
      if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisplayZonesOnRider)) {
        await this.retrieveDisplayZones()
      }
    } catch (error) {
      Logger.error('Error while updating zones', { error })
    }
  }

  async retrieveServices(): Promise<void> {
    const isCurrent = this.askForServices()
    const all = await PagedDataHelper.getDataWithPagination<Service>(Resources.Services, {
      type: ServiceType.OnDemand,
      status: ServiceStatus.Enabled,
    })
    if (!isCurrent()) return
    const nowTs = Time.getNowTs()
    const services = all.filter((service) => hasNotEnded(service, nowTs))
    runInAction(() => {
      this.servicesMap = new Map(services.map((service) => [service.id, pickStoredFields(service)]))
      this.isLoaded = true
      this.isPoolingEnabled = services.some(({ enablePooling }) => enablePooling)
      Object.assign(this, getBookingModes(services))
    })
  }

  async retrieveZones(): Promise<void> {
    const isCurrent = this.askForZones()
    const serviceIds = [...this.servicesMap.keys()]
    const zones = await PagedDataHelper.getDataWithPagination<Zone>(Resources.Zones, {
      serviceType: ServiceType.OnDemand,
      serviceStatus: ServiceStatus.Enabled,
      isVisibleToRiderApp: true,
      ...toServiceFilter(serviceIds),
    })
    if (!isCurrent()) return
    runInAction(() => {
      this.zonesMap = new Map(
        zones.map(({ id, area, serviceId, direction }) => [id, { area, serviceId, direction }]),
      )
    })
  }

  async retrieveDisplayZones(): Promise<void> {
    const { organization } = AuthenticatorHelper
    if (!organization) {
      Logger.error('Organization ID is not available while retrieving display zones')
      return
    }
    const isCurrent = this.askForDisplayZones()
    const zones = await ApiClientBuilder.build().organizations.getDisplayZones(
      organization.id,
      CreatedInterface.Rider,
      AuthenticatorHelper.getRider().id,
    )
    if (!isCurrent()) return
    runInAction(() => {
      this.displayZonesMap = new Map(
        zones.map(({ mergedZonesHash, area }) => [mergedZonesHash, { area }]),
      )
    })
  }

  /** The kinds of booking on offer stay as they are until the next services are known. */
  clear() {
    this.isLoaded = false
    this.servicesMap = new Map()
    this.zonesMap = new Map()
    this.displayZonesMap = new Map()
    this.isPoolingEnabled = false
  }
}

export const ServiceStore = new ServiceStoreClass()
