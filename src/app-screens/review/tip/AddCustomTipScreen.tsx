import { StyleSheet, View } from 'react-native'

import { CurrencyHelper } from '@quillon/currency/CurrencyHelper'

import { dismissTo } from '@/app-core/routing/navigation'
import { useGetRequest } from '@/app-screens/booked-trips/queries/useGetRequest'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { ClosableContent } from './ClosableContent'
import { TipScreen } from './TipScreen'

type Props = { requestId: string; tipAmount: number }

/** Shows the amount that the rider has typed, before it is given. */
export const AddCustomTipScreen = ({ requestId, tipAmount }: Props) => (
  <ClosableContent query={useGetRequest(requestId)}>
    {(request) => (
      <TipScreen request={request} tipAmount={tipAmount}>
        <View style={styles.amount}>
          <Text variant="headingXXSmall" style={styles.text}>
            {CurrencyHelper.format(tipAmount, request.fare.currency)}
          </Text>
          <HapticPressable
            accessibilityRole="button"
            accessibilityLabel={st.common.buttonCancel()}
            hitSlop={14}
            onPress={() => dismissTo('AddTip', { params: { requestId } })}
          >
            <GlyphIconWrapper icon="times" size={20} />
          </HapticPressable>
        </View>
      </TipScreen>
    )}
  </ClosableContent>
)

const styles = StyleSheet.create({
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    width: '100%',
    marginTop: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.interactiveLowContrast,
  },
  text: { flexShrink: 1 },
})
