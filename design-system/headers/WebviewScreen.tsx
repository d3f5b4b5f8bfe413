import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import { pagesInside } from '@/app-core/web-view/pagesInside'
import { WebPage } from '@/device/web-page'

import { NavigationSubscreenHeader } from './NavigationSubscreenHeader'
import { AboveKeyboard } from '../layout/AboveKeyboard'
import { Spinner } from '../states/Spinner'
import { ThemeColors } from '../theme/ThemeColors'

/** An outside page, such as the organisation's questions and answers, if the app itself has asked for it. */
export function WebviewScreen({ uri }: { uri: string }) {
  const { top, bottom } = useSafeAreaInsets()
  const [isAsked] = useState(() => pagesInside.isAsked(uri))
  useEffect(() => {
    if (!isAsked) routeDismiss()
    return () => pagesInside.forget(uri)
  }, [isAsked, uri])

  if (!isAsked) return null
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <NavigationSubscreenHeader onBack={routeBack} containerStyle={{ marginTop: top }} />
      <AboveKeyboard style={styles.page}>
        <WebPage
          uri={uri}
          loading={<Spinner style={styles.spinner} />}
          onOpenedElsewhere={routeDismiss}
        />
      </AboveKeyboard>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ThemeColors.backgroundPrimary },
  page: { flex: 1 },
  spinner: { padding: 50 },
})
