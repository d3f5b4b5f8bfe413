import { observer } from 'mobx-react-lite'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ScreenNameHint } from '@/design-system/accessibility/ScreenNameHint'
import { st } from '@/locales'

import { buildGuideEntry, buildOrganizationPages } from '../list/helpEntries'
import { SettingsSectionList } from '../list/SettingsSectionList'

/** Only links lead here; the menu has the same entries. */
export const HelpScreen = observer(function HelpScreen() {
  const { onboardingOptionTitle, faqOptionTitle } = st.screens.help
  const faqTitle = faqOptionTitle({
    organizationName: AuthenticatorHelper.organization?.name ?? '',
  })
  return (
    <SettingsSectionList
      sections={[
        {
          data: [buildGuideEntry(onboardingOptionTitle()), ...buildOrganizationPages(faqTitle)],
        },
      ]}
      hideTitle
      ListHeaderComponent={<ScreenNameHint name={faqTitle} />}
    />
  )
})
