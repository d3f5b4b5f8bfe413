import { ScrollView, StyleSheet } from 'react-native'

import { dismissTo } from '@/app-core/routing/navigation'
import { DeveloperMenuTouchable } from '@/app-screens/dev'
import { Button } from '@/design-system/buttons/Button'
import { EditionLogo } from '@/design-system/images/EditionLogo'
import { column } from '@/design-system/layout/column'
import { useSafeAreaInsetsWithDefault } from '@/design-system/layout/useSafeAreaInsetsWithDefault'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

export function NotFoundScreen() {
  const { title, description, buttonText } = st.screens.notFound
  const { top, bottom } = useSafeAreaInsetsWithDefault()
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <DeveloperMenuTouchable>
        <EditionLogo />
      </DeveloperMenuTouchable>
      <Heading variant="headingMedium" textCenter>
        {title()}
      </Heading>
      <Text variant="bodyMedium" textCenter>
        {description()}
      </Text>
      <Button text={buttonText()} onPress={() => dismissTo('Home')} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { ...column, flexGrow: 1, gap: 16, maxWidth: 400 },
})
