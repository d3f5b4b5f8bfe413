import { StyleSheet, View } from 'react-native'

import type { UserFleetAgreement } from '@quillon/api-client/client/userFleetAgreements'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useListUserFleetAgreements } from '@/app-screens/plan-trip/queries/useListUserFleetAgreements'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { CardBoundary } from '@/design-system/states/CardBoundary'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { FleetAgreementListItem } from './FleetAgreementListItem'

/** Every answer is kept, oldest first: the latest one for each fleet holds. */
const findLatest = (agreements: UserFleetAgreement[]) => [
  ...new Map(agreements.map((agreement) => [agreement.fleetStub.id, agreement])).values(),
]

/** The outside fleets that the rider was asked about. */
export function FleetAgreementListScreen() {
  const texts = st.screens.fleetAgreementList
  const query = useListUserFleetAgreements({ userId: AuthenticatorHelper.rider?.id })
  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <LoadedContent query={query} empty={{ icon: 'car', title: texts.descriptionNoFleets() }}>
        {(agreements) => (
          <View style={styles.fleets}>
            {findLatest(agreements).map((agreement) => (
              <CardBoundary key={agreement.fleetStub.id} record={agreement}>
                <FleetAgreementListItem fleetAgreement={agreement} />
              </CardBoundary>
            ))}
          </View>
        )}
      </LoadedContent>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({ fleets: { gap: 24, paddingTop: 8, paddingHorizontal: 16 } })
