/**
 * What the processor's script gives to pages: a client for one account. Where the real one shows the
 * page of a bank or a form for a card, this one shows a few choices.
 */
export const processorScript = (address: string) => `
globalThis.Stripe = (key, { stripeAccount } = {}) => {
  const address = ${JSON.stringify(address)}
  const tell = async (what, body) => {
    const answer = await fetch(address + what, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ key, account: stripeAccount, ...body }),
    })
    return answer.ok ? {} : { error: { message: (await answer.json()).message } }
  }
  const choose = (title, choices) => new Promise((resolve) => {
    const dialog = document.createElement('dialog')
    dialog.setAttribute('aria-label', title)
    dialog.style.cssText = 'display: grid; gap: 12px; width: 280px; padding: 24px; border: 0; border-radius: 12px; box-shadow: 0 2px 24px #1b005266; font: 1.125rem/1.5 system-ui'
    dialog.append(title)
    for (const [text, value] of choices) {
      const button = document.createElement('button')
      button.textContent = text
      button.style.cssText = 'min-height: 48px; border: 0; border-radius: 8px; background: #e4ebfa; color: #23283a; font: inherit; cursor: pointer'
      button.onclick = () => { dialog.remove(); resolve(value) }
      dialog.append(button)
    }
    document.body.append(dialog)
    dialog.showModal()
    dialog.oncancel = (event) => event.preventDefault()
  })
  return {
    async confirmCardPayment(secret) {
      const consents = await choose('Your bank asks: do you want to pay?', [['Yes, pay', true], ['No', false]])
      return tell('payments', { secret, consents })
    },
    elements: ({ clientSecret }) => ({
      clientSecret,
      create: () => ({
        async mount(selector) {
          const methods = await (await fetch(address + 'methods?' + new URLSearchParams({ secret: clientSecret }))).json()
          for (const { about, last4Digits } of methods) {
            const label = document.createElement('label')
            const input = document.createElement('input')
            label.style.cssText = 'display: flex; gap: 12px; align-items: center; min-height: 48px'
            Object.assign(input, { type: 'radio', name: 'method', value: last4Digits })
            label.append(input, about)
            document.querySelector(selector).append(label)
          }
        },
      }),
    }),
    async confirmSetup({ elements: { clientSecret: secret } }) {
      const chosen = document.querySelector('[name=method]:checked')
      if (!chosen) return { error: { message: 'Choose a method.' } }
      return tell('setups', { secret, last4Digits: chosen.value })
    },
    async redirectToCheckout({ sessionId }) {
      location.assign(address + 'checkout?' + new URLSearchParams({ secret: sessionId }))
      return new Promise(() => {})
    },
  }
}`
