import { st } from '@/locales'

export type TripPaymentError = { title: string; message: string }

/** Why a trip can't be paid as planned, in the words of the moment. */
export const TripPaymentErrors = {
  get REQUIRED(): TripPaymentError {
    const texts = st.screens.estimates
    return {
      title: texts.selectPaymentMethodAlertTitle(),
      message: texts.selectPaymentMethodAlertMessage(),
    }
  },
  get REQUIRED_DISCOUNTED(): TripPaymentError {
    const texts = st.screens.estimates
    return {
      title: texts.selectPaymentMethodDiscountedFare(),
      message: texts.selectPaymentMethodDiscountedFareBody(),
    }
  },
  get NOT_AVAILABLE(): TripPaymentError {
    const texts = st.screens.estimates
    return {
      title: texts.selectPaymentMethodNotAvailableTitle(),
      message: texts.selectPaymentMethodNotAvailableMessage(),
    }
  },
  get SERVICE_NOT_FOUND(): TripPaymentError {
    const texts = st.screens.journey.errors
    return { title: texts.journeyCannotCreated(), message: texts.journeyServiceNotFound() }
  },
}
