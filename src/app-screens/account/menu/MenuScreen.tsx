import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { useGetAppSettings } from '@/app-core/session/useGetAppSettings'
import { DeveloperMenuTouchable } from '@/app-screens/dev'
import { st } from '@/locales'

import { MenuHeader } from './MenuHeader'
import { buildSectionOneItems, buildSectionTwoItems } from './menuItems'
import { SettingsSectionList } from '../list/SettingsSectionList'
import { withoutHidden } from '../list/withoutHidden'
import { useGetCustomLinksQuery } from '../queries/useGetCustomLinksQuery'
import { VersionFooter } from '../VersionFooter'

/** The way to everything that isn't a new trip. */
export const MenuScreen = observer(function MenuScreen() {
  const enabled = AuthenticatorHelper.isAuthenticated()
  const { data: links } = useGetCustomLinksQuery({ enabled })
  const { data: settings } = useGetAppSettings(AuthenticatorHelper.organization?.id, { enabled })
  return (
    <SettingsSectionList
      title={st.screens.account.title()}
      hideTitle
      showCloseButton
      sections={[buildSectionOneItems(), buildSectionTwoItems(links)].map((items) => ({
        data: withoutHidden(items, settings),
      }))}
      ListHeaderComponent={<MenuHeader />}
      ListFooterComponent={
        <DeveloperMenuTouchable>
          <VersionFooter />
        </DeveloperMenuTouchable>
      }
    />
  )
})
