import { StyleSheet } from 'react-native'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { CasesListItem } from './CasesListItem'
import { useCases } from './queries/useCases'

/** How the organisation's staff get on with the rider's matters. */
export function CasesScreen() {
  const texts = st.screens.cases
  const orgName = AuthenticatorHelper.organization?.name
  const query = useCases()
  return (
    <LargeTitleScrollFlatList
      title={texts.title()}
      isDismissible
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        <Text variant="bodyMedium" style={styles.description}>
          {orgName ? texts.description({ orgName }) : texts.descriptionNoOrgName()}
        </Text>
      }
      ListEmptyComponent={
        <LoadedContent
          isInset
          query={query}
          empty={{ icon: 'folder-open', title: texts.descriptionNoCases() }}
        />
      }
      data={query.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <CasesListItem {...item} />}
    />
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  description: { marginBottom: 16 },
})
