import { useEffect, useRef } from 'react'

import type { ScriptPageProps } from './types'

const tellApp = "<script>const tellApp = (text) => parent.postMessage(text, '*')</script>"

/** The frame is a stranger to the app's own page, whose session it can't reach. */
export function ScriptPage({ html, onMessage }: ScriptPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const latestOnMessage = useRef(onMessage)
  useEffect(() => {
    latestOnMessage.current = onMessage
  })

  useEffect(() => {
    // Any window may send messages to the page; only this frame's count.
    const listen = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) latestOnMessage.current(String(data))
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])

  return (
    <iframe
      ref={frame}
      title=""
      tabIndex={-1}
      aria-hidden
      sandbox="allow-scripts"
      srcDoc={tellApp + html}
    />
  )
}
