import { Platform } from 'react-native'

import type { OsType } from './types'

export { OsType } from './types'

export const platformKind = Platform.OS as OsType
