import type { StyleProp, ViewStyle } from 'react-native'

import { SegmentControl } from '@/design-system/selection/SegmentControl'
import { st } from '@/locales'

import type { FarePassTab } from '../rules/farePassRules'

type Props = {
  activeTab: FarePassTab
  onChange: (tab: FarePassTab) => void
  styles?: StyleProp<ViewStyle>
}

const tabs: FarePassTab[] = ['active', 'expired']

export const FarePassesSegmentControl = ({ activeTab, onChange, styles }: Props) => (
  <SegmentControl
    segments={tabs.map((tab) => ({ key: tab, label: st.screens.farePasses.segmentControl[tab]() }))}
    currentIndex={tabs.indexOf(activeTab)}
    onChange={(index) => onChange(tabs[index]!)}
    style={styles}
  />
)
