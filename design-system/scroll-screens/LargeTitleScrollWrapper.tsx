import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useFontScale } from '@/device/font-scale'

import { NavigationScreenHeaderButton } from '../headers/NavigationScreenHeaderButton'
import { TransitionView } from '../motion/TransitionView'
import { Spinner } from '../states/Spinner'
import { Heading } from '../text/Heading'

export type LargeTitleScrollWrapperProps = {
  title?: string
  titleAccessibilityLabel?: string
  children?: ReactNode
  showCloseButton?: boolean
  style?: StyleProp<ViewStyle>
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

/** A fixed header row, where the title fades in once the large one is gone, over the screen's body. */
export function LargeTitleScrollWrapper({
  title,
  titleAccessibilityLabel,
  children,
  showCloseButton,
  style,
  disableTopSafeArea,
  passed,
  canDismiss,
  isLoading,
  useCollapsedHeader = false,
  onDismiss,
  hideTitle = false,
  autoFocusOnHeading = true,
}: LargeTitleScrollWrapperProps) {
  const { top } = useSafeAreaInsets()
  const isEnlarged = useFontScale() > 1
  const isShown = passed || useCollapsedHeader
  const hasTitle = isShown && !hideTitle
  return (
    <View style={style}>
      <View style={{ paddingTop: disableTopSafeArea ? 0 : top }}>
        <View style={styles.header}>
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
            {hasTitle && (
              <Heading
                s18
                numberOfLines={useCollapsedHeader && isEnlarged ? undefined : 1}
                autoFocus={autoFocusOnHeading}
                aria-label={titleAccessibilityLabel}
                style={styles.titleText}
              >
                {title}
              </Heading>
            )}
            {hasTitle && isLoading && <Spinner />}
          </TransitionView>
        </View>
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  button: { position: 'absolute', left: 0 },
  transparent: { backgroundColor: 'transparent' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 48 },
  titleText: { fontFamily: 'Inter-400', flexShrink: 1 },
  content: { flex: 1 },
})
