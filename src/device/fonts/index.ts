import { loadAsync } from 'expo-font'

import type { LoadFonts } from './types'

export const loadFonts: LoadFonts = (files) =>
  loadAsync(Object.fromEntries(files.map(({ family, file }) => [family, file])))
