import type { Request } from '@quillon/api-client/records/request'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { EarlierAttemptError } from '@/app-core/errors/actionErrors'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { dismissTo, routeTo } from '@/app-core/routing/navigation'
import { ReviewRating } from '@/app-core/routing/tripRoutes'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'
import { st } from '@/locales'

import { useTripReviewMutation } from '../queries/useTripReviewMutation'
import { AppStoreReviewHelper } from '../rules/AppStoreReviewHelper'
import { TipHelper } from '../rules/TipHelper'

type Feedback = { rating?: ReviewRating; comment: string; tags: string[] }

/** Sends the review, and then leads on to the tip, or back to the map with thanks. */
export function useSendReview() {
  const leadOn = useLeadOn()
  const { isBusy, run } = useSingleRun()
  const { mutateAsync: post } = useTripReviewMutation()

  async function send(request: Request, feedback: Feedback) {
    const reviewerId = AuthenticatorHelper.getRider().id
    try {
      await post({ ...feedback, requestId: request.id, reviewerId })
    } catch (error) {
      ErrorHelper.displayErrorAlert(error)
      // An earlier review stands, and there is only one: the rider goes on from there.
      if (!(error instanceof EarlierAttemptError)) return
    }
    const canTip = await followUp(request, feedback.rating)
    leadOn(() => {
      if (canTip) return routeTo('AddTip', { params: { requestId: request.id }, replace: true })
      void showConfirmation({ text: st.screens.review.thankYouMessage() })
      dismissTo('Home')
    })
  }
  return {
    isSending: isBusy,
    send: (request: Request, feedback: Feedback) => void run(() => send(request, feedback)),
  }
}

/** The review stands by now: whatever fails here must not make the rider send it again. */
async function followUp(request: Request, rating: ReviewRating | undefined): Promise<boolean> {
  try {
    const canTip = TipHelper.isOwnRide(request) && (await TipHelper.isTipPolicyValid(request))
    if (rating === ReviewRating.Positive) await AppStoreReviewHelper.incrementPositiveReviews()
    else await AppStoreReviewHelper.resetPositiveReviews()
    return canTip
  } catch (error) {
    Logger.error('Failed to go on after a review', { error })
    return false
  }
}
