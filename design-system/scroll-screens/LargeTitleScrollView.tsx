/*
 * Puts a scrolling body under a fixed header row and links the two. `useLargeTitleScrollView`
 * supplies the scroll handler for the body and, in return, `passed` and `canDismiss` for the
 * header. The large title lies inside the scrolled content and reports its height back to that
 * hook, which compares the scrolling with it.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref } from 'react'
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native'

import { LargeScrollTitle } from './LargeScrollTitle'
import {
  LargeTitleScrollWrapper,
  type LargeTitleScrollWrapperProps,
} from './LargeTitleScrollWrapper'
import { screenStyles } from './screenStyles'
import { useLargeTitleScrollView, type IsDismissible } from './useLargeTitleScrollView'
import { useScreenEnd } from './useScreenEnd'
import { ScrollingView } from '../motion/scrolling'

export type LargeTitleScrollViewProps = Pick<
  LargeTitleScrollWrapperProps,
  | 'title'
  | 'titleAccessibilityLabel'
  | 'showCloseButton'
  | 'onDismiss'
  | 'isLoading'
  | 'useCollapsedHeader'
  | 'autoFocusOnHeading'
  | 'disableTopSafeArea'
  | 'footer'
  | 'style'
> & {
  ref?: Ref<ScrollView>
  children?: ReactNode
  /**
   * A function is called with the current route on each drawing; when left out, the screen can't
   * be dismissed.
   */
  isDismissible?: IsDismissible
  /**
   * Concerns the large title in the body, while `autoFocusOnHeading` goes to the fixed header.
   */
  autoFocusTitle?: boolean
  scrollViewStyle?: StyleProp<ViewStyle>
  /**
   * Spread before the screen's own settings, so `onScroll` or `keyboardShouldPersistTaps` given
   * here has no effect. `contentContainerStyle` is merged instead, and comes last.
   */
  scrollViewProps?: Omit<ScrollViewProps, 'style'>
  largeTitleStyle?: StyleProp<ViewStyle>
}

/** The app's usual screen: a body that scrolls under a large title. */
export const LargeTitleScrollView = observer(function LargeTitleScrollView({
  ref,
  children,
  isDismissible,
  autoFocusTitle = true,
  style,
  scrollViewStyle,
  scrollViewProps,
  largeTitleStyle,
  ...chrome
}: LargeTitleScrollViewProps) {
  // With `useCollapsedHeader` no large title is drawn to be measured, so the hook keeps its usual
  // height of 28.
  const { scrollHandler, handleSetLargeTitleHeight, canDismiss, passed } =
    useLargeTitleScrollView(isDismissible)
  // The footer also stays in `chrome`, through which the wrapper draws it below the body.
  const end = useScreenEnd(chrome.footer)
  return (
    <LargeTitleScrollWrapper
      {...chrome}
      passed={passed}
      canDismiss={canDismiss}
      style={[screenStyles.screen, style]}
    >
      <ScrollingView
        {...scrollViewProps}
        ref={ref}
        onScroll={scrollHandler}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        style={[screenStyles.body, scrollViewStyle]}
        contentContainerStyle={[screenStyles.content, end, scrollViewProps?.contentContainerStyle]}
      >
        {!chrome.useCollapsedHeader && (
          <LargeScrollTitle
            handleSetLargeTitleHeight={handleSetLargeTitleHeight}
            autoFocus={autoFocusTitle}
            isLoading={chrome.isLoading}
            accessibilityLabel={chrome.titleAccessibilityLabel}
            style={[screenStyles.title, largeTitleStyle]}
          >
            {chrome.title}
          </LargeScrollTitle>
        )}
        {children}
      </ScrollingView>
    </LargeTitleScrollWrapper>
  )
})
