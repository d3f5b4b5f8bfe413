import type { ImageSourcePropType } from 'react-native'

/** What an edition brings of its own to look at. */
export const WhitelabelHelper = {
  getLogoSource: (): ImageSourcePropType => require('@edition/images/loginLogo.png'),
}
