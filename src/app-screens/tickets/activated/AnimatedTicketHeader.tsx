import { Image, StyleSheet } from 'react-native'

import { Images } from '@/design-system/images/Images'
import { TurningView } from '@/design-system/motion/TurningView'

const size = 400

/** Shows the driver that the ticket is no picture of one. What it stands in gives it its outline. */
export const AnimatedTicketHeader = () => (
  <TurningView aria-hidden duration={30_000} style={styles.picture}>
    <Image source={Images.activeTicketBackground} resizeMode="cover" style={styles.picture} />
  </TurningView>
)

const styles = StyleSheet.create({ picture: { position: 'absolute', width: size, height: size } })
