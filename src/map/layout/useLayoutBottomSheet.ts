import { useContext, useMemo, type DependencyList } from 'react'
import { useWindowDimensions } from 'react-native'

import { useIsScreenReaderEnabled } from '@/design-system/accessibility/ScreenReaderStateProvider'
import { useFocusCallback } from '@/design-system/accessibility/useFocusCallback'
import { useSheet } from '@/device/bottom-sheet'

import { MapLayoutContext, type LayoutSheetProps } from './MapLayoutContext'
import { useStableLayoutMapDependency } from './useStableLayoutMapDependency'
import { snapOrCollapse } from '../sheet/snapOrCollapse'

type Options = LayoutSheetProps & {
  /** Whether the sheet goes to its first snap point, or to `index`, when it comes from elsewhere. */
  shouldCollapseOnFocus?: boolean
}

/** The sheet needs its new snap points first. */
const snapDelay = 100
/** The screen that has moved the sheet last: a rider who returns to it finds the sheet as it was. */
let lastOwner: object | undefined

/** Says how the shared sheet is to be while the calling screen has focus, and gives its controls. */
export function useLayoutBottomSheet(options: Options = {}, dependencies: DependencyList = []) {
  const owner = useMemo(() => ({}), [])
  const layout = useContext(MapLayoutContext)
  if (!layout) throw new Error('useLayoutBottomSheet must be used within MapLayoutProvider')
  const { setBottomSheetProps } = layout
  const sheet = useSheet()
  const windowHeight = useWindowDimensions().height
  const latest = useStableLayoutMapDependency(options)
  const isRead = useStableLayoutMapDependency(useIsScreenReaderEnabled())

  useFocusCallback(() => {
    const { shouldCollapseOnFocus: _own, ...props } = latest.current
    setBottomSheetProps({ ...props, index: 0 })
  }, [setBottomSheetProps, latest, ...dependencies])

  useFocusCallback(() => {
    const { shouldCollapseOnFocus = true, index } = latest.current
    if (lastOwner !== owner && (shouldCollapseOnFocus || index !== undefined)) {
      setTimeout(() => {
        // Screen readers have the sheet open.
        if (isRead.current) sheet.expand()
        else snapOrCollapse(sheet, index ?? 0)
      }, snapDelay)
    }
    lastOwner = owner
  }, [owner])

  const { animatedPosition } = sheet
  const animatedHeight = useMemo(
    () => ({ get: () => windowHeight - animatedPosition.get() }),
    [windowHeight, animatedPosition],
  )
  return { ...sheet, animatedHeight }
}
