import { StyleSheet, View } from 'react-native'

import { SvgIcon } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { MetadataField } from '@/design-system/rows/MetadataField'
import { Text } from '@/design-system/text/Text'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { st } from '@/locales'

import { SavedMethodScreen } from './SavedMethodScreen'

/** A transit card that is linked to the account. */
export const NimocaViewScreen = ({ id }: { id: string }) => (
  <SavedMethodScreen id={id} title={st.screens.viewNimoca.title()}>
    {({ externalId }) => (
      <>
        <Text>{st.screens.viewNimoca.description()}</Text>
        <View style={styles.card}>
          <SvgIconWrapper
            icon={SvgIcon.NimocaCardFront}
            widthPercentage={100}
            heightPercentage={100}
          />
        </View>
        <MetadataField label={st.screens.addNimoca.placeholder()} value={externalId} />
      </>
    )}
  </SavedMethodScreen>
)

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 120 / 79,
    borderRadius: 16,
    overflow: 'hidden',
    ...Shadows.default,
  },
})
