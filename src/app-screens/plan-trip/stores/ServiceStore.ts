import { makeAutoObservable, observableRef } from 'mobx'

import type { Service } from '@quillon/api-client/records/service'
import type { DisplayZone, Zone } from '@quillon/api-client/records/zone'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { Resources } from '@quillon/api-client/vocabulary/resources'
import { ServiceStatus, ServiceType } from '@quillon/api-client/vocabulary/service'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'
import { Time } from '@quillon/time/Time'

import { ApiClientBuilder } from '@/app-core/clients/ApiClientBuilder'
import { repeatReading } from '@/app-core/clients/repeatReading'
import { PagedDataHelper } from '@/app-core/queries/PagedDataHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'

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

  /* By id; what the server sent is only ever replaced whole. */
  servicesMap: ReadonlyMap<string, PartiallyStoredService> = new Map()
  zonesMap: ReadonlyMap<string, StoredZone> = new Map()
  /** The zones as some organisations want them drawn, merged. */
  displayZonesMap: ReadonlyMap<string, Pick<DisplayZone, 'area'>> = new Map()

  isPoolingEnabled = false
  isLeaveNowAllowed = false
  isLeaveAtAllowed = false
  isArriveByAllowed = false

  /** Reads the services and then their zones. */
  readonly update = repeatReading('the services', listServices, (services) => {
    this.setServices(services)
    return this.updateZones()
  })

  /** Alone, as they also depend on the rider's groups. */
  readonly updateZones = repeatReading(
    'the zones',
    () => listZones([...this.servicesMap.keys()]),
    (zones) => {
      this.zonesMap = new Map(
        zones.map(({ id, area, serviceId, direction }) => [id, { area, serviceId, direction }]),
      )
      if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisplayZonesOnRider)) {
        return this.updateDisplayZones()
      }
    },
  )

  private readonly updateDisplayZones = repeatReading(
    'the display zones',
    listDisplayZones,
    (zones) => {
      this.displayZonesMap = new Map(
        zones.map(({ mergedZonesHash, area }) => [mergedZonesHash, { area }]),
      )
    },
  )

  private readonly missedIds = new Set<string>()

  constructor() {
    makeAutoObservable<this, 'updateDisplayZones' | 'missedIds'>(this, {
      name: false,
      servicesMap: observableRef,
      zonesMap: observableRef,
      displayZonesMap: observableRef,
      update: false,
      updateZones: false,
      updateDisplayZones: false,
      missedIds: false,
    })
  }

  /** The services have been read since the rider signed in. */
  get isLoaded(): boolean {
    return this.update.isAnswered
  }

  /** Undefined until the zones are known: no place is outside of them before. */
  get knownZones(): ReadonlyMap<string, StoredZone> | undefined {
    return this.updateZones.isAnswered ? this.zonesMap : undefined
  }

  /** They are asked for once the services are known. */
  get areZonesAwaited(): boolean {
    return this.update.isAwaited || (this.isLoaded && this.updateZones.isAwaited)
  }

  areMultipleActiveServices(): boolean {
    return this.servicesMap.size > 1
  }

  /** A service that isn't known may have begun while the app was open, and is asked for once. */
  async learnOf(ids: readonly string[]): Promise<void> {
    const isNews = (id: string) => !this.servicesMap.has(id) && !this.missedIds.has(id)
    const news = this.isLoaded ? ids.filter(isNews) : []
    if (news.length === 0) return
    news.forEach((id) => this.missedIds.add(id))
    await this.update()
  }

  private setServices(all: readonly Service[]) {
    const nowTs = Time.getNowTs()
    const services = all.filter((service) => hasNotEnded(service, nowTs))
    this.servicesMap = new Map(services.map((service) => [service.id, pickStoredFields(service)]))
    this.isPoolingEnabled = services.some(({ enablePooling }) => enablePooling)
    Object.assign(this, getBookingModes(services))
  }

  /** The kinds of booking on offer stay as they are until the next services are known. */
  clear() {
    this.servicesMap = new Map()
    this.zonesMap = new Map()
    this.displayZonesMap = new Map()
    this.isPoolingEnabled = false
  }
}

const listServices = () =>
  PagedDataHelper.getDataWithPagination<Service>(Resources.Services, {
    type: ServiceType.OnDemand,
    status: ServiceStatus.Enabled,
  })

const listZones = (serviceIds: string[]) =>
  PagedDataHelper.getDataWithPagination<Zone>(Resources.Zones, {
    serviceType: ServiceType.OnDemand,
    serviceStatus: ServiceStatus.Enabled,
    isVisibleToRiderApp: true,
    ...toServiceFilter(serviceIds),
  })

const listDisplayZones = async () =>
  ApiClientBuilder.build().organizations.getDisplayZones(
    AuthenticatorHelper.getOrganization().id,
    CreatedInterface.Rider,
    AuthenticatorHelper.getRider().id,
  )

export const ServiceStore = new ServiceStoreClass()
