import { StyleSheet } from 'react-native'

import type { FarePassQuery } from '@quillon/api-client/client/farePasses'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import { FarePassStatus } from '@quillon/api-client/vocabulary/farePass'
import { OrderDirection } from '@quillon/http-client-utils/OrderDirection'

import { routeTo } from '@/app-core/routing/navigation'
import { column } from '@/design-system/layout/column'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { PurchaseableFarePass } from '../card/PurchaseableFarePass'
import { useListFarePasses } from '../queries/farePasses'

const onSale: FarePassQuery = {
  orderBy: 'cost',
  orderDirection: OrderDirection.Ascending,
  status: FarePassStatus.Launched,
  availableToInterfaces: [CreatedInterface.Rider],
}

/** The passes that riders can buy, the cheapest first. */
export function FarePassPurchaseListScreen() {
  const query = useListFarePasses(onSale)
  return (
    <LargeTitleScrollFlatList
      title={st.screens.purchaseableFarePassesList.title()}
      isDismissible
      contentContainerStyle={styles.content}
      ListEmptyComponent={<LoadedContent query={query} />}
      data={query.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <PurchaseableFarePass
          farePass={item}
          onPressPurchase={() => routeTo('FarePassPurchase', { params: { farePassId: item.id } })}
          style={styles.pass}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({ content: column, pass: { marginBottom: 16 } })
