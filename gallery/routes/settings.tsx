/*
 * Shows the older settings list with one item for each kind of row it is given here: list, select,
 * organization and action. The screen keeps the last pressed id and a loading flag, and the list
 * reports presses by id through one handler.
 */
import { useState } from 'react'

import { AccessibleScreen } from '@/design-system/accessibility/AccessibleScreen'
import { NavigationSubscreenHeader } from '@/design-system/headers/NavigationSubscreenHeader'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Images } from '@/design-system/images/Images'
import { SettingsList_DEPRECATED } from '@/design-system/settings-list/SettingsList_DEPRECATED'
import type { SettingsListItemData } from '@/design-system/settings-list/settingsListItemData'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

export default function Settings() {
  const [chosen, setChosen] = useState('')
  const [isLoading, setLoading] = useState(false)
  // Handles the press of any item. The id is stored and loading starts in the same update, then a
  // timer ends the loading after 1.5 seconds.
  const press = (id: string) => {
    setChosen(id)
    setLoading(true)
    setTimeout(() => setLoading(false), 1500)
  }
  // Built on each render because the 'monthly' item depends on state: its value is true only while
  // 'monthly' is the last id pressed, so pressing 'guide' afterwards turns it off again.
  const data: SettingsListItemData[] = [
    {
      id: 'guide',
      type: 'list',
      title: 'Rider guide',
      iconComponent: <GlyphIconWrapper icon="info-circle" />,
    },
    {
      id: 'card',
      type: 'list',
      title: 'Card',
      subTitle: 'Ends in 4242',
      image: Images.creditCard,
      imageStyle: { tintColor: ThemeColors.contentPrimary },
    },
    {
      id: 'monthly',
      type: 'select',
      title: 'Monthly',
      value: chosen === 'monthly',
      withHeader: true,
    },
    {
      id: 'riverton',
      type: 'organization',
      title: 'Riverton Transit',
      isTestOnly: true,
      logo: Images.noOrgLogo,
      withHeader: true,
    },
    {
      id: 'leave',
      type: 'action',
      title: 'Sign out',
      color: ThemeColors.negativePrimary,
      withHeader: true,
    },
  ]
  return (
    <AccessibleScreen>
      <NavigationSubscreenHeader title="Older settings" />
      <SettingsList_DEPRECATED data={data} loading={isLoading} onPressItem={press} />
    </AccessibleScreen>
  )
}
