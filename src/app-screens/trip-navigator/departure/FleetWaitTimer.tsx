import { useState, type ReactNode } from 'react'

import { Time } from '@quillon/time/Time'
import { MINUTE } from '@quillon/time/units'

import { useTicks } from '@/app-core/time/useTicks'
import { Heading, type HeadingProps } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { getBoardingWords } from '../rules/getRideNews'
import { JourneyNavigatorHelper } from '../rules/JourneyNavigatorHelper'
import { getSecondsSince } from '../rules/OnDemandLegHelper'

type Props = Omit<HeadingProps, 'children'> & {
  /** Seconds that the vehicle waits. */
  fleetWaitTime?: number | null
  /** When it began to; now unless given. */
  arrivalTimeTs?: number
  timerColor?: string
  isHeading?: boolean
}

/** Where the time stands differs from language to language. */
const placeholder = '|'

/** How long the vehicle still waits for the rider, and then since when it has been there. */
export function FleetWaitTimer({
  fleetWaitTime,
  arrivalTimeTs,
  variant = 'bodyLargeBold',
  timerColor = ThemeColors.accentBluePrimary,
  isHeading = true,
  autoFocus,
  announceOnce,
  ...rest
}: Props) {
  useTicks(1000)
  const [drawnMs] = useState(Date.now)
  const startTs = arrivalTimeTs ?? Time.getTsAt(drawnMs)

  const text = (content: ReactNode) =>
    isHeading ? (
      <Heading {...{ variant, autoFocus, announceOnce }} {...rest}>
        {content}
      </Heading>
    ) : (
      <Text variant={variant} {...rest}>
        {content}
      </Text>
    )

  const { minutes, seconds } = JourneyNavigatorHelper.getFleetWaitTime(startTs, fleetWaitTime)
  const texts = st.screens.journey.journeyNavigator
  if (!fleetWaitTime || minutes < 0) {
    const since = Math.trunc(getSecondsSince(startTs) / MINUTE)
    return text(
      since > 0 ? texts.vehicleArrivedMinAgo({ minutes: since }) : texts.vehicleJustArrived(),
    )
  }

  const { words, time } = getBoardingWords({ minutes, seconds })
  const [before, after] = words({ time: placeholder }).split(placeholder)
  return text(
    <>
      {before}
      <Text variant={variant} style={{ color: timerColor }}>
        {time}
      </Text>
      {after}
    </>,
  )
}
