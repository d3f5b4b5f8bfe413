import type { ScreenReader } from './types'

let liveRegion: HTMLElement | undefined
let forgetting: ReturnType<typeof setTimeout> | undefined
/** Long enough to be spoken. Later, a reader would come across it on another screen. */
const messageLifetime = 5000

/** Readers speak what changes inside; the region must be there before its text is. */
function getLiveRegion() {
  if (!liveRegion) {
    liveRegion = document.createElement('div')
    liveRegion.setAttribute('aria-live', 'polite')
    liveRegion.style.cssText =
      'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)'
    document.body.append(liveRegion)
  }
  return liveRegion
}

export const screenReader: ScreenReader = {
  /** A page can't find out. */
  isEnabled: async () => false,
  onChange: () => () => undefined,

  /** Keyboard and reader share one focus here, which needs headings to be made focusable first. */
  focus(element) {
    if (!(element instanceof HTMLElement)) return
    if (element.tabIndex < 0) element.tabIndex = -1
    element.focus()
  },

  announce(message) {
    const region = getLiveRegion()
    region.textContent = ''
    // The same text again is only spoken when it was gone for a moment.
    setTimeout(() => (region.textContent = message), 100)
    clearTimeout(forgetting)
    forgetting = setTimeout(() => (region.textContent = ''), messageLifetime)
  },
}
