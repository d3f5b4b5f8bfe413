import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'

import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

type Props = {
  organization: LinkedOrganization
  isLoggedIn: boolean
  /** The rider has chosen it and is about to be in. */
  isEntering: boolean
  onPress: () => void
}

export const OrganizationRow = ({
  organization: { id, name, logoUrl },
  isLoggedIn,
  isEntering,
  onPress,
}: Props) => (
  <ListItemButton
    id={id}
    title={name}
    subtitle={isLoggedIn ? st.screens.login.loggedIn() : undefined}
    subtitleStyle={styles.loggedIn}
    leftSlot={<Logo address={logoUrl} />}
    rightSlot={isEntering && <Spinner />}
    isBusy={isEntering}
    onPress={onPress}
    buttonStyle={styles.row}
  />
)

function Logo({ address }: { address: string | null | undefined }) {
  const [isMissing, setMissing] = useState(!address)
  return isMissing ? (
    <GlyphIconWrapper icon="building" size={20} style={styles.building} />
  ) : (
    <Image
      source={{ uri: address ?? undefined }}
      aria-hidden
      onError={() => setMissing(true)}
      style={styles.logo}
    />
  )
}

const styles = StyleSheet.create({
  row: { borderRadius: 12 },
  /** As wide as a logo, so that the names stand in line. */
  building: { width: 32, alignItems: 'center' },
  logo: { width: 32, height: 32, borderRadius: 16 },
  loggedIn: { color: ThemeColors.accentBluePrimary },
})
