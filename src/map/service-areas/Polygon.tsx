import { memo } from 'react'

import { Polygon as DevicePolygon } from '@/device/map-view'
import type { PolygonProps as DevicePolygonProps } from '@/device/map-view/types'

import type { DrawnZone } from './getZones'
import { geoJsonPolygonToCoordList } from '../camera/conversions'

type Props = Omit<DevicePolygonProps, 'coordinates'> & { zones: readonly DrawnZone[] }

/** The outlines of several areas in one look. Their holes aren't drawn. */
export const Polygon = memo(function Polygon({ zones, ...look }: Props) {
  return zones.map(({ id, area }) => (
    <DevicePolygon key={id} {...look} coordinates={geoJsonPolygonToCoordList(area) ?? []} />
  ))
})
