import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { FocusPreservedButton } from '@/design-system/buttons/FocusPreservedButton'
import { column } from '@/design-system/layout/column'
import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { FarePassesSegmentControl } from './FarePassesSegmentControl'
import { PurchasedFarePass } from '../card/PurchasedFarePass'
import { useListFarePassAllocations } from '../queries/farePasses'
import { filterByTab, type FarePassTab } from '../rules/farePassRules'

/** The passes that the rider holds or has held. */
export function FarePassListScreen() {
  const texts = st.screens.farePasses
  const [tab, setTab] = useState<FarePassTab>('active')
  const [userId] = useState(() => AuthenticatorHelper.getRider().id)
  const query = useListFarePassAllocations({ userId })
  const canBuy = tab === 'active'
  return (
    <LargeTitleScrollFlatList
      title={texts.yourPasses()}
      isDismissible
      contentContainerStyle={[column, canBuy && styles.aboveButton]}
      ListHeaderComponent={<FarePassesSegmentControl activeTab={tab} onChange={setTab} />}
      ListEmptyComponent={
        <LoadedContent
          query={query}
          empty={{
            icon: 'credit-card-blank',
            title: texts.noPassesTitle(),
            text: texts.noPassesSubtitle(),
          }}
        />
      }
      data={filterByTab(query.data ?? [], tab)}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <FocusPreservedHapticPressable
          id={`pass-${item.id}`}
          accessibilityRole="button"
          onPress={() => routeTo('FarePassView', { params: { id: item.id } })}
          style={styles.pass}
        >
          <PurchasedFarePass allocation={item} />
        </FocusPreservedHapticPressable>
      )}
      footer={
        canBuy && (
          <ButtonWrapper>
            <FocusPreservedButton
              id="purchase-pass"
              text={texts.purchasePass()}
              onPress={() => routeTo('FarePassPurchaseList')}
            />
          </ButtonWrapper>
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  aboveButton: { paddingBottom: 16 },
  pass: { marginTop: 16, borderRadius: 16 },
})
