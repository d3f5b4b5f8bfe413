import { useEffect, useRef } from 'react'

/** Listens to what one frame tells the page. Any other window may send messages, too: they don't count. */
export function useFrameMessages(onMessage: (text: string) => void) {
  const frame = useRef<HTMLIFrameElement>(null)
  const latestOnMessage = useRef(onMessage)
  useEffect(() => {
    latestOnMessage.current = onMessage
  })

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) latestOnMessage.current(String(data))
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [])
  return frame
}
