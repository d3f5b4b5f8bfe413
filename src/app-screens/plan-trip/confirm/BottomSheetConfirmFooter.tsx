import { observer } from 'mobx-react-lite'

import { formatDateAccordingToOrg } from '@/app-core/time/organizationTime'
import { BottomSheetButtonFooter } from '@/design-system/sheets/BottomSheetButtonFooter'
import type { SheetFooterProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'

import { ConfirmFooterStateStore } from './ConfirmFooterStateStore'

/** Books the trip that the confirm screen shows. */
export const BottomSheetConfirmFooter = observer(function BottomSheetConfirmFooter(
  footer: SheetFooterProps,
) {
  const { scheduledTime, isDisabled, isLoading, onCreatePress } = ConfirmFooterStateStore.state
  const { scheduleButtonTitle, requestButtonTitle } = st.components.rideOptionsCard
  return (
    <BottomSheetButtonFooter
      {...footer}
      title={scheduledTime ? scheduleButtonTitle() : requestButtonTitle()}
      subtitle={
        scheduledTime
          ? st.common.forDate({ date: formatDateAccordingToOrg(scheduledTime) })
          : undefined
      }
      isDisabled={isDisabled}
      isLoading={isLoading}
      onPress={onCreatePress}
    />
  )
})
