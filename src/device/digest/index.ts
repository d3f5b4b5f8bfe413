import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto'

import type { Digest } from './types'

export const digest: Digest = (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text)
