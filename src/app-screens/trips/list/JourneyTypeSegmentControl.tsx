import { ListJourneyType } from '@quillon/api-client/vocabulary/journey'

import { SegmentControl } from '@/design-system/selection/SegmentControl'
import { st } from '@/locales'

type Props = { activeTab: ListJourneyType; onChange: (tab: ListJourneyType) => void }

const tabs = [ListJourneyType.SCHEDULED, ListJourneyType.PAST]

export const JourneyTypeSegmentControl = ({ activeTab, onChange }: Props) => (
  <SegmentControl
    segments={tabs.map((tab) => ({ key: tab, label: st.screens.myTrips.tabs[tab]() }))}
    currentIndex={tabs.indexOf(activeTab)}
    onChange={(index) => onChange(tabs[index]!)}
  />
)
