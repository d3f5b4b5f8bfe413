import { OsType } from './types'

export { OsType }

/** The browser takes the phone's way through every screen, so that this way is what is tried. */
export const platformKind: OsType = OsType.Android
