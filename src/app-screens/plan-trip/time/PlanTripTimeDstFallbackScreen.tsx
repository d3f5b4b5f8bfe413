import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { z } from 'zod'

import { moment } from '@quillon/time/moment'

import { dismissTo } from '@/app-core/routing/navigation'
import type { PlanTripTimeDstFallbackParamSchema } from '@/app-core/routing/planTripRoutes'
import { get12HourFormat } from '@/app-core/time/clockFormat'
import { inDisplayZone } from '@/app-core/time/timezones'
import { Button } from '@/design-system/buttons/Button'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { RadioListItem } from '@/design-system/rows/RadioListItem'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { findRepeatedTimes } from '../rules/daylightSaving'
import { routeToNextStep } from '../stores/routeToNextStep'
import { updatePlanTripParams } from '../stores/updatePlanTripParams'

const texts = st.components.scheduleEstimate.dst.fallBack

/** "(1:30 AM/5:30 AM UTC)": the clocks show the same time twice. */
function toTimePair(ts: number): string {
  const format = get12HourFormat()
  return `(${inDisplayZone(ts).format(format)}/${moment.unix(ts).utc().format(format)} UTC)`
}

type Props = z.output<typeof PlanTripTimeDstFallbackParamSchema>

/** Asks which of two moments is meant in the hour that comes twice. */
export function PlanTripTimeDstFallbackScreen({ requestedTs, intentType, flow }: Props) {
  const [selected, setSelected] = useState(requestedTs)
  const [before, after] = findRepeatedTimes(requestedTs) ?? [requestedTs, requestedTs]
  const options = [
    { ts: before, label: texts.beforeTimeSetBack() },
    { ts: after, label: texts.afterTimeSetBack() },
  ]
  const confirm = () => {
    updatePlanTripParams(selected, intentType)
    if (flow) routeToNextStep('Time', { flow })
    // The time's own screen below has had its answer, too.
    else dismissTo('PlanTripOptions')
  }
  return (
    <LargeTitleScrollView
      title={texts.title()}
      isDismissible
      style={styles.screen}
      footer={
        <ButtonWrapper>
          <Button text={texts.title()} testID="dstFallbackConfirm" onPress={confirm} />
        </ButtonWrapper>
      }
    >
      <View style={styles.content}>
        <SectionHeading variant="header">{texts.subtitle()}</SectionHeading>
        <View role="radiogroup" aria-label={texts.title()} style={styles.options}>
          {options.map(({ ts, label }) => (
            <RadioListItem
              key={label}
              title={`${label} ${toTimePair(ts)}`}
              isSelected={ts === selected}
              onPress={() => setSelected(ts)}
            />
          ))}
        </View>
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
  content: { gap: 16, padding: 16 },
  /** Rows have an inset of their own. */
  options: { marginHorizontal: -16 },
})
