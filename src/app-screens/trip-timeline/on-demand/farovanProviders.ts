import { Constants } from '@/app-core/configuration/Constants'
import { LinkedFarovanProvider } from '@/app-screens/booked-trips/rules/linkedFarovan'
import { Images } from '@/design-system/images/Images'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const providers = [
  {
    provider: LinkedFarovanProvider.Uber,
    hostname: Constants.UBER_DOMAIN,
    logoSrc: Images.uberLogo,
    logoStyle: { width: 35, height: 12 },
    // Drawn in white.
    tintColor: ThemeColors.contentPrimary,
  },
  {
    provider: LinkedFarovanProvider.Lyft,
    hostname: Constants.LYFT_DOMAIN,
    logoSrc: Images.lyftLogoPink,
    logoStyle: { width: 23, height: 16 },
    tintColor: undefined,
  },
]

/** The ride-hailing firm on whose pages the ride can be followed. */
export function getFarovanProvider(externalUrl: string | null | undefined) {
  const found = providers.find(({ hostname }) => hostname && externalUrl?.includes(hostname))
  if (!found) return null
  const { linkedProviders } = st.components.journey.externalProviderCard
  return { ...found, name: linkedProviders[found.provider]() }
}

export type FarovanProvider = NonNullable<ReturnType<typeof getFarovanProvider>>
