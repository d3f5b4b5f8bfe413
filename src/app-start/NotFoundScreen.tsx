import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import { dismissTo } from '@/app-core/routing/navigation'
import { DeveloperMenuTouchable } from '@/app-screens/dev'
import { Button } from '@/design-system/buttons/Button'
import { EditionLogo } from '@/design-system/images/EditionLogo'
import { column } from '@/design-system/layout/column'
import { ScrollingPage } from '@/design-system/layout/Page'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

export const NotFoundScreen = observer(function NotFoundScreen() {
  const { title, description, buttonText } = st.screens.notFound
  return (
    <ScrollingPage contentContainerStyle={styles.page}>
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
    </ScrollingPage>
  )
})

const styles = StyleSheet.create({
  page: { ...column, flexGrow: 1, gap: 16, maxWidth: 400 },
})
