import type { ScriptPageProps } from './types'
import { useFrameMessages } from './useFrameMessages'

const tellApp = "<script>const tellApp = (text) => parent.postMessage(text, '*')</script>"

/** The sandboxed frame counts as another origin, so its script can't reach the app's session. */
export const ScriptPage = ({ html, onMessage }: ScriptPageProps) => (
  <iframe
    ref={useFrameMessages(onMessage)}
    title=""
    tabIndex={-1}
    aria-hidden
    sandbox="allow-scripts"
    srcDoc={tellApp + html}
  />
)
