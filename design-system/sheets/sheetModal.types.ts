import type { BottomSheetModalProps as LibraryProps } from '@gorhom/bottom-sheet'
import type { FC, ReactNode, Ref } from 'react'

export type SheetHandle = {
  present: () => void
  close: () => void
  /** Closes even while the sheet is moving. */
  forceClose: () => void
}

export type SheetModalProps = Partial<
  Omit<LibraryProps, 'children' | 'snapPoints' | 'handleComponent' | 'containerComponent'>
> & {
  ref?: Ref<SheetHandle>
  children?: ReactNode
  /** What a screen reader calls the sheet. */
  label?: string
  /** The heights that the sheet rests at: points, or percentages of the screen. */
  snapPoints: readonly (string | number)[]
  handleComponent: FC
}

export const backdropColor = '#1c2136'
export const backdropOpacity = 0.4
