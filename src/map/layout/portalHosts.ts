/** Where screens draw outside themselves. */
export const PortalHosts = {
  /** Under all screens. */
  Root: 'root',
  /** Inside the shared map: markers, lines and areas. */
  Map: 'map',
  /** Over the map, under the sheet. */
  MapHeader: 'mapHeader',
  /** No host has this name: what is sent there isn't shown. */
  NonMapContent: 'nonMapContent',
} as const

/** Of a home screen's sheet: a peek, the usual place, and all of it. */
export const BOTTOM_SHEET_EXTENDED_SNAP_POINTS = ['25%', '45%', '70%'] as const
