import type { EnumValue } from '@quillon/schema/defineEnum'

/** Pictures in several colours, which no glyph can draw. */
export const SvgIcon = {
  PickupPin: 0,
  DropoffPin: 1,
  SetLocationPin: 2,
  Vehicle: 3,
  NimocaCardBack: 4,
  NimocaCardFront: 5,
  NimocaMascot: 6,
  NimocaIcon: 7,
  SepaIcon: 8,
  CurrentAddressPin: 9,
  StopPin: 10,
  GoogleLabel: 11,
  Smile: 12,
  FleetAgreementIcon: 13,
  WalkPin: 14,
  VisaLogo: 15,
  MasterCardLogo: 16,
  AmexLogo: 17,
  DiscoverLogo: 18,
  Origin: 19,
  Destination: 20,
  OriginMarker: 21,
  DestinationMarker: 22,
  BusRefresh: 23,
  SelectionPin: 24,
  HeartOutline: 25,
  RealtimeIcon: 26,
  RealtimeIconConstrained: 27,
  VehicleRentalStationPin: 28,
} as const
export type SvgIcon = EnumValue<typeof SvgIcon>

export type SvgIconName = keyof typeof SvgIcon
export const svgIconNames = Object.keys(SvgIcon) as SvgIconName[]
