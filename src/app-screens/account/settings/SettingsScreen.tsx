import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetAppSettings } from '@/app-core/session/useGetAppSettings'
import { st } from '@/locales'

import { buildPreferenceItems, buildSettingsItems } from './settingsItems'
import { SettingsSectionList, type SettingsSection } from '../list/SettingsSectionList'
import { withoutHidden } from '../list/withoutHidden'

/** What a rider sets once. */
export const SettingsScreen = observer(function SettingsScreen() {
  const { data: settings } = useGetAppSettings(AuthenticatorHelper.organization?.id)
  const preferences = withoutHidden(buildPreferenceItems(), settings)
  const sections: SettingsSection[] = [{ data: withoutHidden(buildSettingsItems(), settings) }]
  if (preferences.length > 0) {
    sections.push({ title: st.screens.account.defaultTripPreferences(), data: preferences })
  }
  return <SettingsSectionList title={st.screens.settings.title()} sections={sections} />
})
