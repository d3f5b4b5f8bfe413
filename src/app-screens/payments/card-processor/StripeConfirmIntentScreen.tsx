import { useEffect, useState } from 'react'

import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import { useLeadOn } from '@/design-system/screen/useIsOpen'

import { confirmMarker, stripeConfirmIntentRedirectHTML } from './processorPage'
import { ProcessorScreen } from './ProcessorScreen'
import { StripeConfirmIntentRegistry } from '../stores/StripeConfirmIntentRegistry'

/** The page on which a card's issuer asks for the rider's consent to a payment. */
export function StripeConfirmIntentScreen({ callbackId }: { callbackId: string }) {
  const leadOn = useLeadOn()
  const [entry] = useState(() => StripeConfirmIntentRegistry.retrieve(callbackId))
  useEffect(() => {
    // As after a restart of the app.
    if (!entry) routeDismiss()
    // However the rider leaves, a page without a result has no consent.
    return () => entry?.complete(false)
  }, [entry])
  if (!entry) return null

  return (
    <ProcessorScreen
      html={stripeConfirmIntentRedirectHTML(entry.input)}
      marker={confirmMarker}
      onEnd={(ending) => {
        // What paid goes on from its own screen. A link may have opened another one over this page.
        leadOn(routeBack)
        entry.complete(ending === 'success')
      }}
    />
  )
}
