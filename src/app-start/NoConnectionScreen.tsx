import * as SplashScreen from 'expo-splash-screen'
import { StyleSheet } from 'react-native'

import { VisuallyHidden } from '@/design-system/accessibility/VisuallyHidden'
import { EditionLogo } from '@/design-system/images/EditionLogo'
import { column } from '@/design-system/layout/column'
import { ScrollingPage } from '@/design-system/layout/Page'
import { RetryButton, type RetryButtonProps } from '@/design-system/states/RetryButton'
import { Heading } from '@/design-system/text/Heading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

/** All there is of the app while its start can't reach the platform. */
export function NoConnectionScreen(props: RetryButtonProps) {
  return (
    <ScrollingPage
      onLayout={() => void SplashScreen.hideAsync()}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <VisuallyHidden>
        <Heading autoFocus={false}>{st.errors.noConnection()}</Heading>
      </VisuallyHidden>
      <EditionLogo />
      <RetryButton {...props} />
    </ScrollingPage>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundPrimary },
  content: { ...column, flexGrow: 1, justifyContent: 'space-between', gap: 32 },
})
