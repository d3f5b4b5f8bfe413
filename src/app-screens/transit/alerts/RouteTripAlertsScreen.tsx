import { StyleSheet } from 'react-native'

import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { AlertCard } from './AlertCard'
import { useRealtimeServiceAlert } from '../queries/useRealtimeServiceAlert'

type Props = { routeId: string; tripId: string; stopId: string }

/** All alerts that concern a trip, its route or the rider's stop. */
export function RouteTripAlertsScreen({ routeId, tripId, stopId }: Props) {
  const query = useRealtimeServiceAlert({ routeId, tripId, stopId })
  return (
    <LargeTitleScrollFlatList
      title={st.screens.scheduleViewer.alert.title()}
      isDismissible
      showCloseButton
      data={query.data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <AlertCard alert={item} />}
      ListEmptyComponent={
        <LoadedContent
          isInset
          query={query}
          empty={{ icon: 'circle-check', title: st.screens.announcements.emptyTitle() }}
        />
      }
      style={styles.screen}
      contentContainerStyle={{ paddingHorizontal: 16 }}
    />
  )
}

const styles = StyleSheet.create({ screen: { backgroundColor: ThemeColors.backgroundPrimary } })
