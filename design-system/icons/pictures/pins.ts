import { picture } from './picture'

/** Pins and marks of maps and timelines. */
export const pins = {
  PickupPin: picture(
    16,
    16,
    `
    <circle cx="8" cy="8" r="8" fill="#fff"/>
    <circle cx="8" cy="8" r="6.5" fill="#40AE82"/>
    <circle cx="8" cy="8" r="2.5" fill="#fff"/>`,
  ),
  DropoffPin: picture(
    16,
    16,
    `
    <circle cx="8" cy="8" r="8" fill="#fff"/>
    <circle cx="8" cy="8" r="6.5" fill="#DE3348"/>
    <circle cx="8" cy="8" r="2.5" fill="#fff"/>`,
  ),
  SetLocationPin: picture(
    24,
    40,
    `
    <path d="M11 22h2v16a1 1 0 0 1-2 0Z" fill="#222"/>
    <circle cx="12" cy="12" r="12" fill="#222"/>
    <circle cx="12" cy="12" r="4.5" fill="#fff"/>`,
  ),
  Vehicle: picture(
    28,
    48,
    `
    <rect x="2" y="1" width="24" height="46" rx="8" fill="#6B6B6B"/>
    <rect x="3.5" y="2.5" width="21" height="43" rx="6.5" fill="#E3E3E3"/>
    <path d="M6 13c4-3 12-3 16 0l-2 6H8Z" fill="#212121"/>
    <path d="M7.5 39h13l1.5 4H6Z" fill="#3D3D3D"/>
    <rect x="8" y="21" width="12" height="16" rx="2" fill="#fff"/>
    <path d="M4 22h2v14H4ZM22 22h2v14h-2Z" fill="#000"/>
    <path d="M5 4.5h4v2H5ZM19 4.5h4v2h-4Z" fill="#fff"/>
    <path d="M5 43h4v2H5ZM19 43h4v2h-4Z" fill="#FE585E"/>`,
  ),
  CurrentAddressPin: picture(
    16,
    16,
    `
    <circle cx="8" cy="8" r="8" fill="#fff"/>
    <circle cx="8" cy="8" r="5.5" fill="#007AFF"/>`,
  ),
  StopPin: picture(
    8,
    8,
    `
    <circle cx="4" cy="4" r="4" fill="#222"/>
    <circle cx="4" cy="4" r="2" fill="#fff"/>`,
  ),
  WalkPin: picture(
    10,
    16,
    `
    <circle cx="5.6" cy="1.7" r="1.7" fill="#485275"/>
    <path d="M5.5 4.2 3 5.5 2.4 8M5.5 4.2 5 9l2.2 2.4.6 3.6M5 9l-1 3-2 3M5.8 5.5l1.2 1.9 1.7.7" fill="none" stroke="#485275" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  Origin: picture(
    32,
    32,
    `
    <circle cx="16" cy="16" r="16" fill="#0062FF"/>
    <circle cx="16" cy="16" r="6" fill="#fff"/>`,
  ),
  Destination: picture(
    32,
    32,
    `
    <circle cx="16" cy="16" r="16" fill="#E00025"/>
    <path d="M12 9v14M12 10h9l-2 3.5 2 3.5h-9" fill="#fff" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  OriginMarker: picture(
    44,
    58,
    `
    <ellipse cx="22" cy="55" rx="7" ry="2.5" fill="#1C2136" opacity=".25"/>
    <path d="M22 1C10.4 1 1 10.4 1 22c0 13.5 14.5 20.5 21 33 6.5-12.5 21-19.5 21-33C43 10.4 33.6 1 22 1Z" fill="#1C2136"/>
    <circle cx="22" cy="22" r="17" fill="#fff"/>
    <circle cx="22" cy="22" r="13" fill="#0062FF"/>
    <circle cx="22" cy="22" r="5" fill="#fff"/>`,
  ),
  DestinationMarker: picture(
    44,
    58,
    `
    <ellipse cx="22" cy="55" rx="7" ry="2.5" fill="#1C2136" opacity=".25"/>
    <path d="M22 1C10.4 1 1 10.4 1 22c0 13.5 14.5 20.5 21 33 6.5-12.5 21-19.5 21-33C43 10.4 33.6 1 22 1Z" fill="#1C2136"/>
    <circle cx="22" cy="22" r="17" fill="#fff"/>
    <circle cx="22" cy="22" r="13" fill="#E00025"/>
    <path d="M19 16v12M19 17h7l-1.5 2.5L26 22h-7" fill="#fff" stroke="#fff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  SelectionPin: picture(
    48,
    57,
    `
    <path d="M24 1.5C11.6 1.5 1.5 11.6 1.5 24c0 13.7 14.2 18.2 20.8 30.4a2 2 0 0 0 3.4 0C32.3 42.2 46.5 37.7 46.5 24 46.5 11.6 36.4 1.5 24 1.5Z" stroke="#fff" stroke-width="3"/>`,
  ),
  VehicleRentalStationPin: picture(
    44,
    65,
    `
    <ellipse cx="22" cy="62" rx="7" ry="2.5" fill="#1C2136" opacity=".25"/>
    <path d="M22 1C10.4 1 1 10.4 1 22c0 15 14.5 24 21 40 6.5-16 21-25 21-40C43 10.4 33.6 1 22 1Z" fill="#1C2136"/>
    <circle cx="22" cy="22" r="17" fill="#78D64B"/>
    <g fill="none" stroke="#1C2136" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">
    <circle cx="14.5" cy="25.5" r="4.5"/>
    <circle cx="29.5" cy="25.5" r="4.5"/>
    <path d="m14.5 25.5 4-8h8l3 8M18.5 17.5l4.5 8h-8.5M23 25.5l4-8-.8-3h2.8M16.5 16h3.5"/>
    </g>`,
  ),
  HeartOutline: picture(
    512,
    512,
    `
    <path d="M256 480 46 284C12 252-4 216 1 170 8 100 64 44 136 44c46 0 88 20 120 56 32-36 74-56 120-56 72 0 128 56 135 126 5 46-11 82-45 114Zm0-66 178-165c24-22 33-45 29-74-6-48-42-83-87-83-42 0-74 22-100 62a24 24 0 0 1-40 0c-26-40-58-62-100-62-45 0-81 35-87 83-4 29 5 52 29 74Z"/>`,
  ),
  RealtimeIcon: picture(
    12,
    23,
    `
    <path d="M1.5 3.5a9 9 0 0 1 9 9M1.5 7.5a5 5 0 0 1 5 5" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round"/>
    <circle cx="2.5" cy="12" r="1.5" fill="currentColor"/>`,
  ),
  RealtimeIconConstrained: picture(
    12,
    12,
    `
    <path d="M1.5 1.5a9 9 0 0 1 9 9M1.5 5.5a5 5 0 0 1 5 5" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round"/>
    <circle cx="2.3" cy="9.7" r="1.5" fill="currentColor"/>`,
  ),
}
