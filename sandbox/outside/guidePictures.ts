/* Pictures of the rider guide, put together from a few shapes of the drawn town. */

const at = (x: number, y: number, shape: string, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${shape}</g>`

/**
 * Backgrounds use the coordinates of the whole 600 by 600 picture. The shapes further down are
 * drawn around their own origin and placed with `at`.
 */
const sky = `<rect width="600" height="600" fill="#dfeaff"/><circle cx="470" cy="120" r="46" fill="#fff"/>`
const hills = `<path d="M0 380Q150 270 320 360T600 320V600H0Z" fill="#b9e0c8"/><path d="M0 430Q200 350 600 420V600H0Z" fill="#8fcbaa"/>`
const road = `<path d="M0 470H600V560H0Z" fill="#4b5268"/><path d="M10 515H600" stroke="#fff" stroke-width="6" stroke-dasharray="40 30"/>`

/**
 * A wheel reaches down to 104 + 24 = 128, below the body's 106. A bus placed at y 400 therefore
 * touches the ground at 528, on the road between 470 and 560.
 */
const wheel = (x: number) =>
  `<circle cx="${x}" cy="104" r="24" fill="#23283a"/><circle cx="${x}" cy="104" r="10" fill="#dfe3ee"/>`
const bus = `<rect width="270" height="106" rx="22" fill="#0062ff"/><path d="M18 18H252V54H18Z" fill="#cfe0ff"/><path d="M98 18V54M178 18V54" stroke="#0062ff" stroke-width="8"/><rect y="70" width="270" height="8" fill="#fff" opacity=".7"/>${wheel(60)}${wheel(208)}`

/**
 * The origin is between the feet, so a person placed at y 470 stands on the road's upper edge at
 * any scale.
 */
const person = (color: string) =>
  `<circle cy="-92" r="22" fill="#8a5a3c"/><path d="M-26 0V-38A26 26 0 0 1 26 -38V0Z" fill="${color}"/>`
/**
 * The tip is the origin and stays on its spot when the pin is scaled.
 */
const pin = (color: string) =>
  `<path d="M0 0C-34 -44 -46 -62 -46 -84A46 46 0 1 1 46 -84C46 -62 34 -44 0 0Z" fill="${color}"/><circle cy="-84" r="17" fill="#fff"/>`
/**
 * The origin is the wall's lower left corner; the roof juts out 14 on both sides.
 */
const house = (color: string) =>
  `<path d="M0 0V-80H110V0Z" fill="#fff"/><path d="M-14 -76L55 -132L124 -76Z" fill="${color}"/><rect x="42" y="-44" width="26" height="44" fill="${color}"/>`
const tree = `<rect x="-6" y="-40" width="12" height="40" fill="#7a5a43"/><circle cy="-66" r="36" fill="#2b8f7b"/>`

/**
 * SVG paints in order, so the road comes last and covers the hills.
 */
const town =
  sky + hills + at(60, 440, house('#e0704f')) + at(470, 430, house('#5a6acf'), 0.8) + road
const route = (path: string) =>
  `<path d="${path}" fill="none" stroke="#0062ff" stroke-width="14" stroke-linecap="round"/>`

/**
 * The route comes before its pins, which cover its ends, and the white panel from y 400 hides the
 * streets beneath it.
 */
const phone = `<rect x="165" y="60" width="270" height="490" rx="40" fill="#23283a"/><rect x="181" y="78" width="238" height="454" rx="26" fill="#eef3fb"/><path d="M181 210L419 160M260 78V400M181 330L419 300" stroke="#fff" stroke-width="16"/>${route('M225 330Q280 250 330 260T375 180')}${at(225, 332, pin('#2b8f7b'), 0.5)}${at(375, 182, pin('#e0704f'), 0.5)}<rect x="181" y="400" width="238" height="132" rx="26" fill="#fff"/><rect x="205" y="424" width="130" height="14" rx="7" fill="#c5cbdb"/><rect x="205" y="466" width="190" height="42" rx="14" fill="#0062ff"/>`

/**
 * The order is the numbering of the pictures. In the last one the bus starts at x -120, so only
 * its front 150 of 270 are seen.
 */
const scenes = [
  town + at(420, 450, tree) + at(150, 400, bus),
  `<rect width="600" height="600" fill="#dfeaff"/>${phone}`,
  `${town}${at(400, 466, pin('#0062ff'), 1.4)}${at(300, 470, person('#e0704f'), 1.1)}<path d="M90 462H260" stroke="#fff" stroke-width="10" stroke-dasharray="2 22" stroke-linecap="round"/>`,
  `${town}${at(165, 400, bus)}${at(90, 470, person('#e0704f'))}${at(480, 470, person('#2b8f7b'))}${at(530, 470, person('#5a6acf'), 0.9)}`,
  `${sky}${hills}${at(290, 450, house('#e0704f'), 1.6)}${road}${at(250, 470, person('#5a6acf'), 1.1)}${at(380, 250, pin('#0062ff'))}${at(-120, 400, bus)}`,
]

/** One of five, counted from 1. */
export const guidePicture = (number: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600">${scenes[number - 1] ?? scenes[0]}</svg>`
