import { observer } from 'mobx-react-lite'
import { StyleSheet } from 'react-native'

import type { Language } from '@quillon/localization/languages'

import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { usePatchRiderMe } from '@/app-screens/profile/queries/usePatchRiderMe'
import { useRiderMe } from '@/app-screens/profile/queries/useRiderMe'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { st } from '@/locales'

import { RadioCard } from './RadioCard'
import { getDeliveryChoices } from '../rules/notificationChoices'

/** How the platform reaches the rider, and in which language. A choice is saved at once. */
export const NotificationChannelScreen = observer(function NotificationChannelScreen() {
  const texts = st.screens.notificationChannel
  const query = useRiderMe()
  const { mutate, isPending } = usePatchRiderMe({ onError: ErrorHelper.displayErrorAlert })
  const { organization } = AuthenticatorHelper
  if (!organization) return null

  const { defaultLanguage, additionalLanguages = [] } = organization
  const languages = [...new Set([defaultLanguage, ...additionalLanguages])] as Language[]
  return (
    <LargeTitleScrollView
      title={texts.title()}
      isDismissible
      isLoading={query.isFetching || isPending}
      scrollViewProps={{ contentContainerStyle: styles.content }}
      largeTitleStyle={styles.title}
    >
      <LoadedContent query={query} isInset>
        {(rider) => (
          <>
            <RadioCard
              label={texts.title()}
              choices={getDeliveryChoices(rider, organization)}
              selected={rider.channelPreference}
              getTitle={(method) => st.enums.notificationDeliveryMethod[method]()}
              onSelect={(channelPreference) => mutate({ channelPreference })}
            />
            {languages.length > 1 && (
              <>
                <SectionHeading style={styles.heading}>{texts.language()}</SectionHeading>
                <RadioCard
                  label={texts.language()}
                  choices={languages}
                  selected={rider.languagePreference}
                  getTitle={(code) => st.enums.language[code]?.() ?? code}
                  onSelect={(languagePreference) => mutate({ languagePreference })}
                />
              </>
            )}
          </>
        )}
      </LoadedContent>
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  title: { paddingHorizontal: 0 },
  heading: { marginTop: 24, marginBottom: 8 },
})
