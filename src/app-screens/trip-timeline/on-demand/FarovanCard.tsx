import type { ReactNode } from 'react'
import { Image, Linking, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { Request } from '@quillon/api-client/records/request'

import { Logger } from '@/app-core/logging/Logger'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { CardPressableAction } from '@/design-system/timeline/CardPressableAction'
import { st } from '@/locales'

import { DriverDetails } from './DriverDetails'
import type { FarovanProvider } from './farovanProviders'

const texts = st.components.journey.externalProviderCard

type Props = {
  externalUrl?: string | null
  driver?: Request['driver']
  vehicleId?: string | null
  provider: FarovanProvider
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** A ride that a ride-hailing firm carries out. */
export const FarovanCard = ({
  externalUrl,
  driver,
  vehicleId,
  provider,
  style,
  children,
}: Props) => (
  <View style={[styles.card, style]}>
    <DriverDetails
      driver={driver}
      vehicleId={vehicleId}
      headline={<ProviderLine provider={provider} />}
    />
    {children}
    <CardPressableAction
      text={texts.viewInApp({ provider: provider.name })}
      rightIcon="arrow-up-right"
      onPress={() => void openRide(externalUrl)}
    />
  </View>
)

const ProviderLine = ({
  provider: { name, logoSrc, logoStyle, tintColor },
}: Pick<Props, 'provider'>) => (
  <View accessible role="img" aria-label={texts.providedByLinkedFarovan({ provider: name })}>
    <View aria-hidden style={styles.provider}>
      <Text variant="bodyXSmall">{texts.providedByLogo()}</Text>
      <Image source={logoSrc} style={logoStyle} tintColor={tintColor} resizeMode="contain" />
    </View>
  </View>
)

/** The firm's own app takes its addresses, else the browser does. */
async function openRide(externalUrl: string | null | undefined) {
  if (!externalUrl) return
  const hasScheme = /^https?:\/\//i.test(externalUrl)
  try {
    await Linking.openURL(hasScheme ? externalUrl : `https://${externalUrl}`)
  } catch (error) {
    Logger.info('Error while opening Farovan external URL', { error })
  }
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderColor: ThemeColors.borderSecondary,
    borderRadius: 12,
  },
  provider: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
})
