import { StyleSheet, View } from 'react-native'

import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { st } from '@/locales'

import { ExplainerInfoBlock } from './ExplainerInfoBlock'

const texts = st.screens.tripDurationExplainer

type Props = {
  /** Other riders may be picked up on the way. */
  hasLegWithPooling?: boolean
}

/** Why nobody can say to the minute how long a trip takes. */
export const PlanTripDurationExplainerScreen = ({ hasLegWithPooling = false }: Props) => (
  <LargeTitleScrollView title={texts.title()} isDismissible showCloseButton>
    <View style={styles.blocks}>
      <ExplainerInfoBlock
        icon="road"
        label={texts.distance.label()}
        description={texts.distance.description()}
      />
      <ExplainerInfoBlock
        icon="traffic-light-stop"
        label={texts.trafficConditions.label()}
        description={texts.trafficConditions.description()}
      />
      {hasLegWithPooling && (
        <ExplainerInfoBlock
          icon="arrows-down-to-people"
          label={texts.poolingAndDemand.label()}
          description={texts.poolingAndDemand.description()}
        />
      )}
    </View>
  </LargeTitleScrollView>
)

const styles = StyleSheet.create({ blocks: { gap: 24, paddingTop: 16, paddingHorizontal: 16 } })
