import type { ScriptPageProps } from './types'
import { useFrameMessages } from './useFrameMessages'

const tellApp = "<script>const tellApp = (text) => parent.postMessage(text, '*')</script>"

/** The frame is a stranger to the app's own page, whose session it can't reach. */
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
