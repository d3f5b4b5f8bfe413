import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useFontScale } from '@/device/font-scale'

import { NavigationScreenHeaderButton } from './NavigationScreenHeaderButton'
import { TransitionView } from '../motion/TransitionView'
import { Spinner } from '../states/Spinner'
import { Heading } from '../text/Heading'

export type ScreenHeaderProps = {
  title?: string
  titleAccessibilityLabel?: string
  showCloseButton?: boolean
  disableTopSafeArea?: boolean
  /** The large title has scrolled out of view. */
  passed?: boolean
  canDismiss?: boolean
  isLoading?: boolean
  useCollapsedHeader?: boolean
  onDismiss?: () => void
  /** Shows the title nowhere. */
  hideTitle?: boolean
  autoFocusOnHeading?: boolean
}

/** The fixed row above a screen's body, which seldom changes when the body does. */
export const ScreenHeader = memo(function ScreenHeader({
  title,
  titleAccessibilityLabel,
  showCloseButton,
  disableTopSafeArea,
  passed,
  canDismiss,
  isLoading,
  useCollapsedHeader = false,
  onDismiss,
  hideTitle = false,
  autoFocusOnHeading = true,
}: ScreenHeaderProps) {
  const { top } = useSafeAreaInsets()
  const isEnlarged = useFontScale() > 1
  const isShown = passed || useCollapsedHeader
  const hasTitle = isShown && !hideTitle
  return (
    <View style={{ paddingTop: disableTopSafeArea ? 0 : top }}>
      <View style={styles.row}>
        {canDismiss && (
          <NavigationScreenHeaderButton
            showCloseButton={showCloseButton}
            onBack={onDismiss}
            style={styles.button}
            buttonStyle={styles.transparent}
          />
        )}
        <TransitionView
          property="opacity"
          duration={200}
          aria-hidden={!hasTitle}
          style={[styles.title, { opacity: isShown ? 1 : 0 }]}
        >
          {hasTitle && title ? (
            <Heading
              s18
              numberOfLines={useCollapsedHeader && isEnlarged ? undefined : 1}
              autoFocus={autoFocusOnHeading}
              aria-label={titleAccessibilityLabel}
              style={styles.titleText}
            >
              {title}
            </Heading>
          ) : null}
          {hasTitle && isLoading && <Spinner />}
        </TransitionView>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  button: { position: 'absolute', left: 0 },
  transparent: { backgroundColor: 'transparent' },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    maxWidth: '100%',
    paddingHorizontal: 48,
  },
  titleText: { fontFamily: 'Inter-400', flexShrink: 1 },
})
