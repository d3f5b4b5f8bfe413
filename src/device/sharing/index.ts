import { shareAsync } from 'expo-sharing'

import type { ShareFile } from './types'

export const shareFile: ShareFile = ({ uri, ...options }) => shareAsync(uri, options)
