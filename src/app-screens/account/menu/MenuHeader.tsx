import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { Button } from '@/design-system/buttons/Button'
import { TextButton } from '@/design-system/buttons/TextButton'
import { ProfileImage } from '@/design-system/images/ProfileImage'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { UserNameFormatter } from '@/design-system/text/UserNameFormatter'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

/** Who is signed in, with the way to the profile. */
export const MenuHeader = observer(function MenuHeader() {
  const { rider, organization } = AuthenticatorHelper
  const { header, guest } = st.screens.account
  if (!rider) {
    return (
      <Person name={guest.heading()} picture={<ProfileImage height={72} iconSize={24} />}>
        <Text variant="bodyMedium">{guest.subtitle()}</Text>
        <Button
          size="small"
          text={guest.buttonText()}
          onPress={() => routeTo('SelectOrganization')}
          style={styles.signIn}
        />
      </Person>
    )
  }
  const number = organization?.isExternalNumericRiderIdEnabled && rider.externalNumericId
  return (
    <Person
      name={UserNameFormatter.formatUserName(rider)}
      picture={<ProfileImage user={rider} height={72} iconSize={24} />}
    >
      {number ? (
        <Text variant="bodyMedium" color="contentSecondary">
          {number}
        </Text>
      ) : null}
      <TextButton
        id="edit-profile"
        text={header()}
        textVariant="bodyMedium"
        textStyle={styles.profile}
        onPress={() => routeTo('ProfileEdit', { params: {} })}
      />
    </Person>
  )
})

type PersonProps = { name: string; picture: ReactNode; children: ReactNode }

const Person = ({ name, picture, children }: PersonProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Heading variant="headingSmall">{name}</Heading>
      {children}
    </View>
    {picture}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingTop: 8, paddingBottom: 24 },
  texts: { flex: 1, gap: 4 },
  profile: { color: ThemeColors.accentBluePrimary },
  signIn: { alignSelf: 'flex-start', marginTop: 8 },
})
