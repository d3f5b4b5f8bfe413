import { useIsFocused } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

import { Poller } from '@/app-core/poller/Poller'
import { routeTo } from '@/app-core/routing/navigation'
import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { AnnouncementStore } from '@/app-screens/announcements/stores/AnnouncementStore'
import { refreshAnnouncements } from '@/app-screens/announcements/stores/refreshAnnouncements'
import { st } from '@/locales'

import { HomeRoundButton } from './HomeRoundButton'

const interval = 2 * MINUTE_IN_MS

/** Leads to the organisation's notices, and opens those that the rider has to accept. */
export const HomeAnnouncementsButton = observer(function HomeAnnouncementsButton() {
  useEffect(() => {
    const poller = new Poller(refreshAnnouncements)
    poller.start(interval, true)
    return () => poller.stop()
  }, [])
  useNoticesToAccept()

  const hasUnread = AnnouncementStore.hasUnreadAnnouncements()
  const texts = st.screens.announcements
  return (
    <HomeRoundButton
      icon="bullhorn"
      label={hasUnread ? texts.accessibilityLabelUnread() : texts.title()}
      testID="homeAnnouncementsButton"
      showDot={hasUnread}
      onPress={() => routeTo('AnnouncementsListModal')}
    />
  )
})

/**
 * Opens them when home is in sight: whatever lies over it, a notice open already or the last form of
 * a sign-in, comes first. One that was closed without an answer comes again.
 */
function useNoticesToAccept() {
  const isInSight = useIsFocused()
  const pendingIds = AnnouncementStore.announcements
    .filter(({ id, isAcknowledgementRequired }) => {
      return isAcknowledgementRequired && !AnnouncementStore.isAcknowledged(id)
    })
    .map(({ id }) => id)
    .join()
  useEffect(() => {
    if (!isInSight || !pendingIds) return
    for (const id of pendingIds.split(',')) {
      routeTo('AnnouncementsDetails', { params: { id }, push: true })
    }
  }, [isInSight, pendingIds])
}
