import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { AlertArea } from '@/design-system/accessibility/AlertArea'
import { PhoneNumber } from '@/design-system/buttons/PhoneNumber'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = { title?: string; message?: string }

/** Nobody can carry the rider, and whom to call about it. */
export function ErrorNoOptions({
  title = st.components.noRideOptionsCard.title(),
  message = st.components.noRideOptionsCard.info(),
}: Props) {
  const { phoneNumber } = AuthenticatorHelper.organization ?? {}
  const [firstMessage] = useState(message)
  useEffect(
    () => AnalyticsHelper.track(EventName.SelectServiceError, { error: firstMessage }),
    [firstMessage],
  )
  return (
    <AlertArea message={`${title}\n${message}`} style={styles.column}>
      <Text variant="bodyMediumBold" textCenter>
        {title}
      </Text>
      <Text variant="bodyMedium" textCenter>
        {message}
      </Text>
      {phoneNumber ? <CallAgency phoneNumber={phoneNumber} /> : null}
    </AlertArea>
  )
}

function CallAgency({ phoneNumber }: { phoneNumber: string }) {
  const { callAgencyPart1, callAgencyPart2 } = st.components.estimatesCardNoTimes
  return (
    <View style={styles.call}>
      <Text variant="bodyMedium">{callAgencyPart1()}</Text>
      <PhoneNumber phoneNumber={phoneNumber} textVariant="bodyMedium" />
      <Text variant="bodyMedium">{callAgencyPart2()}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8, padding: 24 },
  call: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
})
