import { useEffect, useState } from 'react'

import { loadFonts } from '@/device/fonts'

import { textFonts } from './textFonts'
import { glyphIconsSettled } from '../icons/loadGlyphIcons'

let loading: Promise<unknown> | undefined

/** Loads the app's fonts once per run: whether they are there, or why they can't be. */
export function useAppFonts(): [isLoaded: boolean, error: unknown] {
  const [state, setState] = useState<[boolean, unknown]>([false, undefined])
  useEffect(() => {
    loading ??= Promise.all([loadFonts(textFonts), glyphIconsSettled()])
    loading.then(
      () => setState([true, undefined]),
      (error: unknown) => setState([false, error]),
    )
  }, [])
  return state
}
