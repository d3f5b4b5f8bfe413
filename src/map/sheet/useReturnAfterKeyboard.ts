import { useEffect, useRef, type RefObject } from 'react'
import { Keyboard } from 'react-native'

import type { SheetControl } from '@/device/bottom-sheet/types'
import type { LiveNumber } from '@/device/live-number/types'

import { snapOrCollapse } from './snapOrCollapse'

type Options = {
  isEnabled: boolean
  /** Whatever covers the sheet's screen has its own fields, whose keyboard stays. */
  isInSight: boolean
  startIndex: number
  animatedIndex: LiveNumber
  sheet: RefObject<SheetControl | null>
}

/**
 * Brings a sheet that made room for the keyboard back to where it was, unless the rider pulled it
 * down. Gives what must hear of the sheet's movements.
 */
export function useReturnAfterKeyboard({
  isEnabled,
  isInSight,
  startIndex,
  animatedIndex,
  sheet,
}: Options) {
  const remembered = useRef<number | null>(startIndex)
  const wasPulledDown = useRef(false)

  useEffect(() => {
    if (!isEnabled) return
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      remembered.current = animatedIndex.get()
    })
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      const index = remembered.current
      const isInPlace = index === animatedIndex.get() || wasPulledDown.current
      remembered.current = null
      wasPulledDown.current = false
      if (!isInPlace) snapOrCollapse(sheet.current, Math.max(0, index ?? 0))
    })
    return () => {
      remembered.current = null
      wasPulledDown.current = false
      shown.remove()
      hidden.remove()
    }
  }, [isEnabled, animatedIndex, sheet])

  return (fromIndex: number, toIndex: number) => {
    if (!isEnabled || !isInSight || remembered.current === null || toIndex >= fromIndex) return
    wasPulledDown.current = true
    Keyboard.dismiss()
  }
}
