import { Asset } from 'expo-asset'

import type { LoadFonts } from './types'

export const loadFonts: LoadFonts = async (files) => {
  for (const { family, file, letters, weight } of files) {
    const source = `url("${Asset.fromModule(file).uri}")`
    const face = new FontFace(family, source, { unicodeRange: letters, weight, display: 'swap' })
    document.fonts.add(face)
  }
  const awaited = new Set(files.filter(({ isRare }) => !isRare).map(({ family }) => family))
  await Promise.all([...awaited].map((family) => document.fonts.load(`16px "${family}"`)))
}
