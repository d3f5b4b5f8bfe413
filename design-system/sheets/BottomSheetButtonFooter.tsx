/*
 * Places a single button in a sheet's footer. The button's props are taken out by name and
 * whatever remains goes to `SheetFooter`, so the props that a sheet hands to its footer get
 * through.
 */
import { StyleSheet } from 'react-native'

import { SheetFooter } from '@/device/bottom-sheet'
import type { SheetFooterProps } from '@/device/bottom-sheet/types'

import { ButtonWithSubtitle, type ButtonWithSubtitleProps } from '../buttons/ButtonWithSubtitle'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * A further button prop has to be picked here and also passed on by name below; otherwise it would
 * land on `SheetFooter`.
 */
export type BottomSheetButtonFooterProps = SheetFooterProps &
  Pick<
    ButtonWithSubtitleProps,
    'title' | 'subtitle' | 'isDisabled' | 'isLoading' | 'onPress' | 'testID'
  >

/** The button that stays at the end of a map screen's sheet; given to the sheet as its footer. */
export function BottomSheetButtonFooter({
  title,
  subtitle,
  isDisabled,
  isLoading,
  onPress,
  testID,
  ...footer
}: BottomSheetButtonFooterProps) {
  return (
    <SheetFooter {...footer} style={styles.bar}>
      <ButtonWithSubtitle
        title={title}
        subtitle={subtitle}
        isDisabled={isDisabled}
        isLoading={isLoading}
        onPress={onPress}
        testID={testID}
      />
    </SheetFooter>
  )
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: ThemeColors.borderPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
})
