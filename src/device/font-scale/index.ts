import { useWindowDimensions } from 'react-native'

import type { TextEnlargement, UseFontScale } from './types'

export const useFontScale: UseFontScale = () => useWindowDimensions().fontScale

export const textEnlargement: TextEnlargement = 1
