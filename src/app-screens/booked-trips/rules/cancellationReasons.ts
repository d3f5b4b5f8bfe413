import { RequestCancellationReason } from '@quillon/api-client/vocabulary/cancellation'

import { st } from '@/locales'

const { AlternativeMethod, NoShow, LateDriver, ScheduleChange, Other, RiderBan } =
  RequestCancellationReason

/** Why a ride was cancelled. Functions, as the texts come with the rider's language. */
export const reasonStringMap: Readonly<Record<RequestCancellationReason, () => string>> = {
  [AlternativeMethod]: () => st.components.requestCancellationTagButton.alternativeMethod(),
  [NoShow]: () => st.components.requestCancellationTagButton.noShow(),
  [LateDriver]: () => st.components.requestCancellationTagButton.lateDriver(),
  [ScheduleChange]: () => st.components.requestCancellationTagButton.plansChanged(),
  [Other]: () => st.components.requestCancellationTagButton.other(),
  // Not for the rider to read on a ride's page.
  [RiderBan]: () => '',
}

/** A platform that is newer than the app may give other reasons. */
export const getCancellationReason = (reason: string | undefined): string =>
  (reason !== undefined && reason in reasonStringMap
    ? reasonStringMap[reason as RequestCancellationReason]()
    : reason) ?? ''
