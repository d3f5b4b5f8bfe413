import type { PrintToFile } from './types'

/** Some browsers still read the page while their print view is open. */
const keptMs = 60_000

/** Prints a frame of its own, in which no script runs; the document says how large its pages are. */
export const printToFile: PrintToFile = async ({ html }) => {
  const frame = document.createElement('iframe')
  frame.setAttribute('sandbox', 'allow-same-origin allow-modals')
  frame.setAttribute('aria-hidden', 'true')
  frame.tabIndex = -1
  frame.style.cssText = 'position:fixed;width:0;height:0;border:0'
  frame.srcdoc = html
  await new Promise((resolve) => {
    frame.onload = resolve
    document.body.append(frame)
  })
  frame.contentWindow?.print()
  setTimeout(() => frame.remove(), keptMs)
  return undefined
}
