/*
 * Collects the short messages an app can show: system alerts, confirmations and pills. Alerts and
 * confirmations are opened by calling a function from a button, so they need no element on the
 * page, while the pills are rendered in place, each inside its own area.
 */
import { Button } from '@/design-system/buttons/Button'
import { showConfirmation } from '@/design-system/confirmation/showConfirmation'
import { Pill, PillArea } from '@/design-system/pills/Pill'
import { CustomColors } from '@/design-system/theme/fixedStyles'
import { showAlert } from '@/device/alert'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

/**
 * Offers two answers, marked by style as the way out and the destructive choice. Neither has a
 * handler, so choosing one changes nothing here.
 */
const ask = () =>
  showAlert('Cancel this trip?', 'Your seat goes to another rider.', [
    { text: 'Keep it', style: 'cancel' },
    { text: 'Cancel trip', style: 'destructive' },
  ])
/**
 * Passes a title and a message but no button list, unlike ask above.
 */
const tell = () =>
  showAlert('Something went wrong', 'The server did not answer. Please try again in a moment.')

/**
 * showConfirmation can be awaited, as a form would do to wait for its end. Here void drops the
 * result, so the press handlers return nothing. It can be called with no argument or with a text
 * of its own.
 */
export default function Messages() {
  return (
    <GalleryPage title="Alerts and confirmations">
      <Section title="Alerts">
        <Button text="Ask" variant="secondary" onPress={ask} />
        <Button text="Tell" variant="secondary" onPress={tell} />
      </Section>
      <Section title="Confirmations">
        <Button text="Done" onPress={() => void showConfirmation()} />
        <Button
          text="With a text"
          onPress={() => void showConfirmation({ text: 'Your trip is booked' })}
        />
      </Section>
      <Section title="Pills">
        <PillArea>
          <Pill
            title="No connection"
            icon="info-circle"
            textColor="white"
            backgroundColor="rgba(0, 0, 0, 0.5)"
          />
        </PillArea>
        <PillArea>
          <Pill
            title="Pickup"
            subtitle="in 4 minutes"
            textColor={CustomColors.pickupPillText}
            backgroundColor={CustomColors.pickupPillBackground}
            subtitleTextColor={CustomColors.pickupPillSubtitleText}
            subtitleBackgroundColor={CustomColors.pickupPillSubtitleBackground}
          />
        </PillArea>
      </Section>
    </GalleryPage>
  )
}
