/*
 * Lays out a large heading with an optional spinner beside it, and reports the heading's height to
 * whoever follows the scrolling.
 */
import type { ReactNode } from 'react'
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { Spinner } from '../states/Spinner'
import { Heading } from '../text/Heading'

export type LargeScrollTitleProps = {
  /**
   * Without a title no heading is drawn and no height reported, though the spinner can still show.
   */
  children?: ReactNode
  /**
   * Gets the layout of the heading alone, without the row's vertical padding of 8 on either side.
   */
  handleSetLargeTitleHeight?: (event: LayoutChangeEvent) => void
  style?: StyleProp<ViewStyle>
  autoFocus?: boolean
  isLoading?: boolean
  accessibilityLabel?: string
}

/** The title that scrolls away with the screen's body. */
export const LargeScrollTitle = ({
  children,
  handleSetLargeTitleHeight,
  style,
  autoFocus = true,
  isLoading,
  accessibilityLabel,
}: LargeScrollTitleProps) => (
  <View style={[styles.row, style]}>
    {children ? (
      <Heading
        variant="headingSmall"
        flexShrink1
        autoFocus={autoFocus}
        aria-label={accessibilityLabel}
        onLayout={handleSetLargeTitleHeight}
      >
        {children}
      </Heading>
    ) : null}
    {isLoading && <Spinner style={styles.spinner} />}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  spinner: { marginBottom: 8 },
})
