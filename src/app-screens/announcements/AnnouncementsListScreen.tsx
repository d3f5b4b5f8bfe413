import { useQuery } from '@tanstack/react-query'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { st } from '@/locales'

import { AnnouncementStore } from './stores/AnnouncementStore'
import { refreshAnnouncements } from './stores/refreshAnnouncements'
import { AnnouncementItem } from './view/AnnouncementItem'

/** The organisation's notices. Whatever it lists counts as read. */
export const AnnouncementsListScreen = observer(function AnnouncementsListScreen({
  asModal = false,
}: {
  asModal?: boolean
}) {
  const { announcements } = AnnouncementStore
  const refresh = useQuery({
    queryKey: ['announcements'],
    async queryFn() {
      if (!(await refreshAnnouncements())) throw new Error('The announcements did not come')
      return true
    },
    // The store doesn't tell whether they would come the next time.
    retry: false,
  })
  useEffect(() => AnnouncementStore.updateLastReadAnnouncementTs(), [announcements])

  const texts = st.screens.announcements
  return (
    <LargeTitleScrollFlatList
      title={texts.title()}
      isDismissible
      showCloseButton={asModal}
      data={announcements}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <AnnouncementItem announcement={item} />}
      ListEmptyComponent={
        <LoadedContent
          query={{ ...refresh, data: refresh.data && announcements }}
          empty={{ icon: 'bullhorn', title: texts.emptyTitle(), text: texts.emptyMessage() }}
        />
      }
      contentContainerStyle={{ gap: 16, paddingHorizontal: 16 }}
    />
  )
})
