import { SvgPicture } from '@/device/svg-picture'

const width = 241
const height = 240

const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">
<defs>
<linearGradient id="beam" x1="0" y1="1" x2="0" y2="0">
<stop stop-color="#0062FF" stop-opacity=".6"/><stop offset="1" stop-color="#0062FF" stop-opacity="0"/>
</linearGradient>
<linearGradient id="light" x1="0" y1="1" x2="0" y2="0">
<stop stop-color="#FFD84D" stop-opacity=".8"/><stop offset="1" stop-color="#FFD84D" stop-opacity="0"/>
</linearGradient>
<clipPath id="page"><rect width="${width}" height="${height}" rx="24"/></clipPath>
</defs>
<g clip-path="url(#page)">
<path fill="#fff" d="M0 0h${width}v${height}H0Z"/>
<g fill="#ECEEF4">
<rect x="-20" y="-20" width="166" height="124" rx="14"/>
<rect x="204" y="-20" width="60" height="166" rx="14"/>
<rect x="-20" y="208" width="60" height="60" rx="14"/>
<rect x="98" y="160" width="170" height="110" rx="14"/>
<rect x="-20" y="136" width="60" height="44" rx="14"/>
</g>
<path fill="none" stroke="#1C2136" stroke-width="6" stroke-linecap="round" stroke-dasharray="0 13"
d="M175 84v34a14 14 0 0 1-14 14H83a14 14 0 0 0-14 14v32"/>
<path fill="url(#beam)" d="M69 194 45 134h48Z"/>
<circle cx="69" cy="194" r="18" fill="#1C2136" opacity=".12"/>
<circle cx="69" cy="193" r="16" fill="#fff"/>
<circle cx="69" cy="193" r="11" fill="#0062FF"/>
<g transform="rotate(180 175 46)">
<path fill="url(#light)" d="m164 20-9-28h18Zm22 0-9-28h18Z"/>
<rect x="157" y="16" width="36" height="62" rx="11" fill="#1C2136"/>
<rect x="159" y="18" width="32" height="58" rx="9" fill="#3D7BFF"/>
<path fill="#1C2136" d="M162 33c7-4 19-4 26 0l-3 8h-20ZM164 66h22l2 6h-26Z"/>
<rect x="165" y="44" width="20" height="19" rx="3" fill="#6E9DFF"/>
<path fill="#FFE89A" d="M161 20h7v4h-7ZM182 20h7v4h-7Z"/>
</g>
</g></svg>`

/** A vehicle on its way to where the rider stands. */
export const LocationPicture = () => <SvgPicture svg={picture} width={width} height={height} />
