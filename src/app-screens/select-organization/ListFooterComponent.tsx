import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'

import { Constants } from '@/app-core/configuration/Constants'
import { LoginTerms } from '@/app-screens/terms'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = {
  /** All that the edition has, whatever the search finds. */
  organizations: readonly object[]
  terms: ComponentProps<typeof LoginTerms>['terms']
}

export const ListFooterComponent = ({ organizations, terms }: Props) => (
  <>
    {Constants.SHOW_ALL_ORGANIZATIONS === true && (
      <View style={styles.note}>
        <SectionHeading variant="headingSmall">
          {st.screens.login.tavroRiderTestingTitle()}
        </SectionHeading>
        <Text>{st.screens.login.tavroRiderTestingContent()}</Text>
      </View>
    )}
    {organizations.length === 0 && <LoginTerms terms={terms} />}
  </>
)

const styles = StyleSheet.create({ note: { gap: 8, marginTop: 32 } })
