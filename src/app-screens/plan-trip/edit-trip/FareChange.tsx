import type { ChangedFare } from '@quillon/api-client/client/requests'
import type { Request } from '@quillon/api-client/records/request'

import { routeTo } from '@/app-core/routing/navigation'
import { getFareChange } from '@/app-screens/booked-trips/rules/fareChange'
import { useAccessibilityAnnouncement } from '@/design-system/accessibility/useAccessibilityAnnouncement'
import { TextButton } from '@/design-system/buttons/TextButton'
import { countOptionsFormStyles } from '@/design-system/counters/countOptionsFormStyles'
import { Text } from '@/design-system/text/Text'

import { DiscountDetailsStore } from '../stores/DiscountDetailsStore'

type Props = { request: Request; fareEstimate: ChangedFare }

/** What the change of a booked ride costs; a discount can be looked into. */
export function FareChange({ request, fareEstimate }: Props) {
  const { fare, fareRedemptions = [] } = fareEstimate
  const text = getFareChange(fare.total - request.fare.total, request.fare.currency)
  // It stands above what the rider has just pressed, and the button below confirms it. Said at once, it would
  // be cut off by the number that was pressed.
  useAccessibilityAnnouncement({ message: text, announcementDelay: 1000 })
  if (fare.discount <= 0) {
    return (
      <Text variant="bodyMedium" style={countOptionsFormStyles.subHeader}>
        {text}
      </Text>
    )
  }

  const explain = () => {
    DiscountDetailsStore.setDetails(fare, fareRedemptions)
    routeTo('EditTripDiscountDetails')
  }
  return (
    <TextButton
      text={text}
      textVariant="smSecondary"
      containerStyle={countOptionsFormStyles.subHeader}
      rightIconProps={{ icon: 'info-circle' }}
      onPress={explain}
    />
  )
}
