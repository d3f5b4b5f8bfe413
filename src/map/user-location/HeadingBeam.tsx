import { SvgPicture } from '@/device/svg-picture'

export const BEAM_LENGTH = 74
const width = 45

const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${BEAM_LENGTH}">
<defs><linearGradient id="beam" x1="0" y1="${BEAM_LENGTH}" x2="0" y2="0" gradientUnits="userSpaceOnUse">
<stop stop-color="#0062FF" stop-opacity="0.64"/><stop offset="1" stop-color="#0062FF" stop-opacity="0"/>
</linearGradient></defs>
<path fill="url(#beam)" d="M0.5 0L10.9 64.1A11.75 11.75 0 0 0 34.1 64.1L44.5 0Z"/></svg>`

/** A cone of light that begins at the dot and fades upwards. */
export const HeadingBeam = () => <SvgPicture svg={picture} width={width} height={BEAM_LENGTH} />
