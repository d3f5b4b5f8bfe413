import { addEventListener } from '@react-native-community/netinfo'

import type { WatchNetworkState } from './types'

export const watchNetworkState: WatchNetworkState = (onChange) => addEventListener(onChange)
