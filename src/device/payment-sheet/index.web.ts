import {
  PaymentSheetError,
  type PaymentSheet,
  type PaymentSheetAccount,
  type PaymentSheetSetup,
} from './types'
import { quoteForScript } from '../script-page/quoteForScript'

let account: PaymentSheetAccount | undefined
let setup: PaymentSheetSetup | undefined
let closeSheet: (() => void) | undefined

/**
 * The processor has no sheet for pages, only a form, which this one puts into a dialog. It stands in a
 * frame that is a stranger to the app's own page.
 */
export const paymentSheet: PaymentSheet = {
  async initialise(given) {
    account = given
  },
  async prepare(given) {
    setup = given
  },
  async forgetCustomer() {
    setup = undefined
    closeSheet?.()
  },

  present() {
    if (!account || !setup) throw new PaymentSheetError('The payment sheet is not prepared')
    const dialog = document.createElement('dialog')
    const frame = document.createElement('iframe')
    frame.title = setup.texts.title
    frame.setAttribute('sandbox', 'allow-scripts allow-forms allow-popups')
    frame.srcdoc = buildSheet(account, setup)
    Object.assign(frame.style, { width: '100%', height: '100%', border: '0' })
    Object.assign(dialog.style, dialogStyle)
    dialog.append(frame)
    document.body.append(dialog)
    dialog.showModal()

    return new Promise<boolean>((resolve) => {
      const close = (isSaved: boolean) => {
        window.removeEventListener('message', listen)
        closeSheet = undefined
        dialog.remove()
        resolve(isSaved)
      }
      const listen = ({ source, data }: MessageEvent) => {
        if (source === frame.contentWindow && (data === 'saved' || data === 'cancelled')) {
          close(data === 'saved')
        }
      }
      window.addEventListener('message', listen)
      closeSheet = () => close(false)
      // The keyboard's Escape.
      dialog.addEventListener('cancel', () => close(false))
    })
  },
}

const dialogStyle = {
  width: 'min(100%, 480px)',
  maxWidth: '100%',
  height: 'min(85%, 640px)',
  margin: 'auto auto 0',
  padding: '0',
  border: '0',
  borderRadius: '16px 16px 0 0',
}

const buildSheet = (
  { publishableKey, stripeAccountId, scriptAddress }: PaymentSheetAccount,
  { clientSecret, primaryColor, texts }: PaymentSheetSetup,
) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<title>Payments</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 24px; font: 1rem/1.5 system-ui }
  h1 { margin: 0 0 16px; font-size: 1.25rem }
  button { box-sizing: border-box; width: 100%; min-height: 48px; margin-top: 12px; border: 1px solid ${primaryColor}; border-radius: 12px; background: #fff; color: ${primaryColor}; font: inherit }
  #save { background: ${primaryColor}; color: #fff }
  button:disabled { opacity: .5 }
</style>
<script src="${scriptAddress}"></script>
<form>
  <h1></h1>
  <div id="method"></div>
  <p role="alert"></p>
  <button id="save"></button>
  <button id="cancel" type="button"></button>
</form>
<script>
  const find = (selector) => document.querySelector(selector)
  const tellApp = (text) => parent.postMessage(text, '*')
  const save = find('#save')
  find('h1').textContent = ${quoteForScript(texts.title)}
  save.textContent = ${quoteForScript(texts.save)}
  find('#cancel').textContent = ${quoteForScript(texts.cancel)}
  find('#cancel').onclick = () => tellApp('cancelled')

  const account = ${quoteForScript(stripeAccountId ?? null)}
  const client = Stripe(
    ${quoteForScript(publishableKey)},
    account ? { stripeAccount: account } : undefined,
  )
  const elements = client.elements({ clientSecret: ${quoteForScript(clientSecret)} })
  elements.create('payment').mount('#method')
  find('form').onsubmit = async (event) => {
    event.preventDefault()
    save.disabled = true
    const { error } = await client.confirmSetup({ elements, redirect: 'if_required' })
    save.disabled = false
    if (error) find('[role=alert]').textContent = error.message
    else tellApp('saved')
  }
</script>`
