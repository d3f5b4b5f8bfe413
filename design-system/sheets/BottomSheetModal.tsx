import { useCallback } from 'react'

import { SheetHead, type SheetHeadProps } from './SheetHead'
import { SheetModal } from './SheetModal'
import type { SheetModalProps } from './sheetModal.types'

const halfTheScreen = ['50%'] as const

export type BottomSheetModalProps = Omit<
  Partial<SheetModalProps>,
  'onChange' | 'onDismiss' | 'label'
> &
  SheetHeadProps & {
    /** Told where the sheet rests now; -1 is closed. */
    onModalChange?: (index: number) => void
  }

/**
 * The app's modal sheet. Its owner opens and closes it through the reference: the dismiss control only
 * calls `onDismiss`, and a swipe or a tap beside the sheet only reports the new position.
 */
export function BottomSheetModal({
  label,
  onDismiss,
  onModalChange,
  snapPoints = halfTheScreen,
  enableDynamicSizing = false,
  dismissImportantForAccessibility,
  ...rest
}: BottomSheetModalProps) {
  const Head = useCallback(
    () => (
      <SheetHead
        label={label}
        onDismiss={onDismiss}
        dismissImportantForAccessibility={dismissImportantForAccessibility}
      />
    ),
    [label, onDismiss, dismissImportantForAccessibility],
  )
  return (
    <SheetModal
      label={label}
      snapPoints={snapPoints}
      enableDynamicSizing={enableDynamicSizing}
      onChange={onModalChange}
      handleComponent={Head}
      {...rest}
    />
  )
}
