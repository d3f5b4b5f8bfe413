import type { SheetControl } from '@/device/bottom-sheet/types'

/** Goes to a snap point, or down where that one doesn't exist. */
export function snapOrCollapse(sheet: SheetControl | null, index: number) {
  try {
    sheet?.snapToIndex(index)
  } catch {
    sheet?.collapse()
  }
}
