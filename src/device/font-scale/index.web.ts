import type { TextEnlargement, UseFontScale } from './types'

const usualSize = 16

/** The browser's font-size setting. Who changes it reloads the page to see every text follow. */
export const textEnlargement: TextEnlargement =
  parseFloat(getComputedStyle(document.documentElement).fontSize) / usualSize || 1

export const useFontScale: UseFontScale = () => textEnlargement
