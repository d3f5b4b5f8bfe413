import { useCallback } from 'react'

import { SheetHead, type SheetHeadProps } from './SheetHead'
import { SheetModal } from './SheetModal'
import type { SheetModalProps } from './sheetModal.types'
import { useStableHandler } from '../pressables/useStableHandler'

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
  // With a new function the head would be mounted again and lose the focus.
  const dismiss = useStableHandler(() => onDismiss?.())
  const Head = useCallback(
    () => (
      <SheetHead
        label={label}
        onDismiss={dismiss}
        dismissImportantForAccessibility={dismissImportantForAccessibility}
      />
    ),
    [label, dismiss, dismissImportantForAccessibility],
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
