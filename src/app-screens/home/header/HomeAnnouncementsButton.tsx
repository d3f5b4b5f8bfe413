import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

import { LocationStore } from '@/app-core/location/LocationStore'
import { Poller } from '@/app-core/poller/Poller'
import { routeTo } from '@/app-core/routing/navigation'
import { MINUTE_IN_MS } from '@/app-core/time/constants'
import { AnnouncementStore } from '@/app-screens/announcements/stores/AnnouncementStore'
import { st } from '@/locales'

import { HomeRoundButton } from './HomeRoundButton'

const interval = 2 * MINUTE_IN_MS

async function refreshAnnouncements() {
  const position = await LocationStore.getCurrentLocationWithPermission()
  await AnnouncementStore.getAnnouncements(position)
}

/** Leads to the organisation's notices, which stay up to date while it is there. */
export const HomeAnnouncementsButton = observer(function HomeAnnouncementsButton() {
  useEffect(() => {
    const poller = new Poller(refreshAnnouncements)
    poller.start(interval, true)
    return () => poller.stop()
  }, [])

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
