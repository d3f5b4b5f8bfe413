import { showAlert } from '@/device/alert'
import { st } from '@/locales'

/** The rider wants to read first how to book the rest of the trip by phone. */
export class BookTripDismissedError extends Error {
  override readonly name = 'BookTripDismissedError'

  constructor() {
    super('Book trip dismissed')
  }
}

/** Ends when the rider books all the same, and fails when they want to see the details. */
export function showCallToBookAlert(): Promise<void> {
  const texts = st.components.callToBookFixedRouteLeg
  return new Promise((resolve, reject) =>
    showAlert(
      texts.alertTitle(),
      texts.alertContent(),
      [
        { text: texts.dismissAndBookTrip(), onPress: resolve },
        { text: texts.viewMoreDetails(), onPress: () => reject(new BookTripDismissedError()) },
      ],
      { cancelable: false },
    ),
  )
}
