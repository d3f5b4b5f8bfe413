import { useQuery } from '@tanstack/react-query'
import { useIsFocused } from 'expo-router'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'

import type { Request } from '@quillon/api-client/records/request'

import { untilAnswered } from '@/app-core/queries/untilAnswered'
import { routeTo } from '@/app-core/routing/navigation'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { TipHelper } from '@/app-screens/review/rules/TipHelper'
import { TipStore } from '@/app-screens/review/stores/TipStore'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { useStableHandler } from '@/design-system/pressables/useStableHandler'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { InfoBar } from './InfoBar'

type Props = { completedRequest: Request; isDisabled: boolean }

/** Asks how the last ride was; by itself, if the driver may still be tipped. */
export const CompletedRequestInfoBar = observer(function CompletedRequestInfoBar({
  completedRequest,
  isDisabled,
}: Props) {
  const { id, shouldRiderReview } = completedRequest
  const tip = TipStore.getTipFromMap(id)
  const canTip = useCanTip(completedRequest)
  useOpeningOnce(id, canTip === true && tip === null, () =>
    routeTo(shouldRiderReview ? 'Review' : 'AddTip', { params: { requestId: id } }),
  )

  if (tip === undefined || !shouldRiderReview) return null
  return (
    <InfoBar
      title={st.components.reviewInfoBar.rate()}
      subtitle={st.components.reviewInfoBar.tapToRate()}
      leftSlot={
        <GlyphIconWrapper icon="thumbs-up" size={24} color={ThemeColors.contentInvertedPrimary} />
      }
      isDisabled={isDisabled}
      onPress={() => routeTo('Review', { params: { requestId: id } })}
    />
  )
})

/** Also learns what the rider has given already. Until both are known, the rider isn't asked anything. */
const useCanTip = (request: Request) =>
  useQuery({
    queryKey: ['canTip', request.id],
    queryFn: () => TipHelper.checkRiderCanTip(request),
    // The services tell whether they take tips.
    enabled: ServiceStore.isLoaded,
    ...untilAnswered(),
    refetchOnWindowFocus: false,
  }).data

/** Who only passes home on the way to another screen isn't asked. */
const settlingMilliseconds = 500

/** Waits until the rider is done with whatever lies over home, and doesn't insist. */
function useOpeningOnce(rideId: string, isDue: boolean, open: () => void) {
  const isFocused = useIsFocused()
  const openNow = useStableHandler(open)
  useEffect(() => {
    if (!isDue || !isFocused || TipStore.ridesAskedAbout.has(rideId)) return
    const timer = setTimeout(() => {
      TipStore.ridesAskedAbout.add(rideId)
      openNow()
    }, settlingMilliseconds)
    return () => clearTimeout(timer)
  }, [rideId, isDue, isFocused, openNow])
}
