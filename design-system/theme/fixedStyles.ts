/** Native shadows; styles spread an entry into themselves. */
export const Shadows = {
  default: {
    elevation: 2,
    shadowColor: '#1B0052',
    shadowOpacity: 0.3,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 4,
  },
  high: {
    elevation: 5,
    shadowColor: '#1B0052',
    shadowOpacity: 0.4,
    shadowOffset: { width: 0, height: 3 },
    shadowRadius: 10,
  },
} as const

/** For what reaches from edge to edge, where a ring around it would be cut off. */
export const insetFocusRing = { outlineOffset: -3 } as const

/** Colours that no edition changes. */
export const CustomColors = {
  rentalStationMarker: '#78D64B',
  electricPropulsion: '#00C2A2',
  electricPropulsionBackground: '#18D8B8',
  userLocationMarker: '#007AFF',
  lyftText: '#80005F',
  lyftBackground: '#FFD6F5',
  uberText: '#FFFFFF',
  uberBackground: '#000000',
  pickupPillBackground: '#3FAE82',
  pickupPillText: '#FFFFFF',
  pickupPillSubtitleBackground: '#E7F2EF',
  pickupPillSubtitleText: '#198168',
} as const

export const CustomGradients = {
  licensePlate: ['#FFFFFF', '#F0F0F0'],
  creditCard: ['#BCB4FD', '#8D7AFF'],
} as const
