import { StyleSheet, View } from 'react-native'

import { column } from '@/design-system/layout/column'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { CardBoundary } from '@/design-system/states/CardBoundary'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { st } from '@/locales'

import { PromoCard } from './PromoCard'
import { PromoCodeForm } from './PromoCodeForm'
import { useListUnusedPromosQuery } from '../queries/promos'

const texts = st.screens.listPromoScreen

/** Where riders redeem codes, and see what these still give. */
export function PromoListScreen() {
  const query = useListUnusedPromosQuery()
  return (
    <LargeTitleScrollView title={texts.title()} isDismissible>
      <View style={styles.content}>
        <PromoCodeForm />
        <LoadedContent
          query={query}
          empty={{
            icon: 'badge-percent',
            title: texts.noPromosTitle(),
            text: texts.noPromosDescription(),
          }}
        >
          {(promos) => (
            <View style={styles.promos}>
              <SectionHeading>{texts.activePromosTitle()}</SectionHeading>
              {promos.map((promo) => (
                <CardBoundary key={promo.id} record={promo}>
                  <PromoCard promo={promo} />
                </CardBoundary>
              ))}
            </View>
          )}
        </LoadedContent>
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { ...column, gap: 32, paddingHorizontal: 16 },
  promos: { gap: 24 },
})
