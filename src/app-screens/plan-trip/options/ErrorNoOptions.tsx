import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { callNumber } from '@/app-core/links/callNumber'
import { Logger } from '@/app-core/logging/Logger'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { TextButton } from '@/design-system/buttons/TextButton'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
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
    <View role="alert" style={styles.column}>
      <Text variant="bodyMediumBold" textCenter>
        {title}
      </Text>
      <Text variant="bodyMedium" textCenter>
        {message}
      </Text>
      {phoneNumber ? <CallAgency phoneNumber={phoneNumber} /> : null}
    </View>
  )
}

function CallAgency({ phoneNumber }: { phoneNumber: string }) {
  const { callAgencyPart1, callAgencyPart2 } = st.components.estimatesCardNoTimes
  const call = () =>
    callNumber(phoneNumber).catch((error) =>
      Logger.info('Error while opening phone number link', { error, extra: { phoneNumber } }),
    )
  return (
    <View style={styles.call}>
      <Text variant="bodyMedium">{callAgencyPart1()}</Text>
      <TextButton
        text={phoneNumber}
        textVariant="bodyMedium"
        textStyle={styles.number}
        onPress={() => void call()}
      />
      <Text variant="bodyMedium">{callAgencyPart2()}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { gap: 8, padding: 24 },
  call: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 4 },
  number: { color: ThemeColors.interactivePrimary, textDecorationLine: 'underline' },
})
