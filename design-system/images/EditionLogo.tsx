import { Image, StyleSheet } from 'react-native'

import { Constants } from '@/app-core/configuration/Constants'

import { WhitelabelHelper } from './WhitelabelHelper'

/** Heads the screens that stand before the map or outside it. */
export const EditionLogo = () => (
  <Image
    source={WhitelabelHelper.getLogoSource()}
    accessible
    aria-label={Constants.APP_NAME}
    resizeMode="contain"
    style={styles.logo}
  />
)

const styles = StyleSheet.create({
  logo: { width: 250, height: 200, marginTop: 30, alignSelf: 'center' },
})
