import { StyleSheet, View } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { CasesListItem } from './CasesListItem'
import { useCases } from './queries/useCases'

/** How the organisation's staff get on with the rider's matters. */
export function CasesScreen() {
  const texts = st.screens.cases
  const orgName = AuthenticatorHelper.organization?.name
  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <View style={styles.content}>
        <Text variant="bodyMedium">
          {orgName ? texts.description({ orgName }) : texts.descriptionNoOrgName()}
        </Text>
        <LoadedContent
          isInset
          query={useCases()}
          empty={{ icon: 'folder-open', title: texts.descriptionNoCases() }}
        >
          {(cases) => (
            <View style={styles.cases}>
              {cases.map((each) => (
                <CasesListItem key={each.id} {...each} />
              ))}
            </View>
          )}
        </LoadedContent>
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16 },
  cases: { gap: 12 },
})
