import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { Approval } from '@quillon/api-client/records/approval'
import type { ConditionalEligibility } from '@quillon/api-client/records/bookingOption'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { ConditionalEligibilityHelper } from '../rules/ConditionalEligibilityHelper'
import { accessibilityTypeToString, riderTypeToString } from '../rules/partyNames'

const texts = st.components.rideOptionsCard

type Props = { conditionalEligibility: ConditionalEligibility; style?: StyleProp<ViewStyle> }

/** Why an option isn't open to the rider. */
export function ConditionalEligibilityInfo({ conditionalEligibility, style }: Props) {
  const { isEveryRestrictionMet, hasMetCondition, conditionRequiresValidation } =
    ConditionalEligibilityHelper
  const { approvals = [], groupConditions = [] } = conditionalEligibility
  const isConditionMissing =
    !hasMetCondition(conditionalEligibility) && !conditionRequiresValidation(conditionalEligibility)
  return (
    <View style={[styles.block, style]}>
      <View style={styles.title}>
        <GlyphIconWrapper
          icon="exclamation-triangle"
          color={ThemeColors.warningPrimary}
          scaleWithFont
        />
        <Text variant="bodySmallBold" style={styles.shrinking}>
          {texts.notEligibleTitle()}
        </Text>
      </View>
      {!isEveryRestrictionMet(conditionalEligibility) && (
        <>
          <Text variant="bodySmall">{texts.notEligibleMessage()}</Text>
          {approvals
            .flatMap(({ isMet, approvalDetails }) => (isMet ? [] : (approvalDetails ?? [])))
            .map((approval, index) => (
              <Text key={index} variant="bodySmall">{`• ${describe(approval)}`}</Text>
            ))}
        </>
      )}
      {isConditionMissing && (
        <>
          <Text variant="bodySmall">{st.components.conditionalEligibility.conditionsNotMet()}</Text>
          {groupConditions.map(({ condition }, index) => (
            <Text key={index} variant="bodySmall">{`• ${condition.name}`}</Text>
          ))}
        </>
      )}
    </View>
  )
}

/** Empty for a limit that the app has no words for. */
function describe({ type, fields }: Approval): string {
  const isRider = type === 'riderType'
  const subject = isRider
    ? riderTypeToString({ type: fields.type, count: 1 })
    : accessibilityTypeToString({ type: fields.type, count: 1 })
  if (fields.min > 0) {
    return isRider ? texts.riderTypeIsRequired({ subject }) : texts.isRequired({ subject })
  }
  return fields.max === 0 ? texts.notApproved({ subject }) : ''
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
})
