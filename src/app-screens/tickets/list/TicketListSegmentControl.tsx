import { SegmentControl } from '@/design-system/selection/SegmentControl'
import { st } from '@/locales'

import { TicketListTab } from '../rules/ticketTabs'

type Props = { activeTab: TicketListTab; onChange: (tab: TicketListTab) => void }

const tabs = Object.values(TicketListTab)

export const TicketListSegmentControl = ({ activeTab, onChange }: Props) => (
  <SegmentControl
    segments={tabs.map((tab) => ({ key: tab, label: st.tickets.tabs[tab]() }))}
    currentIndex={tabs.indexOf(activeTab)}
    onChange={(index) => onChange(tabs[index]!)}
  />
)
