import type { CardSetup } from '../../core/World'

const quote = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c')

/**
 * The processor's own page for saving a method, which leads to one of the app's addresses in the end. In
 * a frame nobody can see where a page leads, so this one tells the page around it.
 */
export const checkoutPage = (
  secret: string,
  { methods, successUrl = '', cancelUrl = '' }: CardSetup & { methods: object[] },
) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Checkout</title>
<style>
  body { display: grid; gap: 12px; margin: 24px; background: #fff; font: 1.125rem/1.5 system-ui }
  h1 { margin: 0; font-size: 1.25rem }
  button { min-height: 48px; border: 0; border-radius: 8px; background: #e4ebfa; color: #23283a; font: inherit; cursor: pointer }
</style>
<h1>Which one do you want to save?</h1>
<script>
  const lead = (address) =>
    parent === window ? location.assign(address) : parent.postMessage(address, '*')
  const offer = (text, onclick) =>
    document.body.append(Object.assign(document.createElement('button'), { textContent: text, onclick }))
  for (const { about, last4Digits } of ${quote(methods)}) {
    offer(about, async () => {
      await fetch('setups', {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({ key: 'sandbox', secret: ${quote(secret)}, last4Digits }),
      })
      lead(${quote(successUrl.replace('{CHECKOUT_SESSION_ID}', secret))})
    })
  }
  offer('Cancel', () => lead(${quote(cancelUrl)}))
</script></html>`
