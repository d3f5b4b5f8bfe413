import type { ReturnPageProps } from './types'
import { useFrameMessages } from '../script-page/useFrameMessages'

const leadTo = "<script>const leadTo = (address) => parent.postMessage(address, '*')</script>"

/**
 * The same in a frame of another origin, which can't reach the app's page. Nor can the app see
 * where the frame leads, so the page sends it as a message.
 */
export function ReturnPage({ title, html, mayOpen }: ReturnPageProps) {
  const frame = useFrameMessages(mayOpen)
  return (
    <iframe
      ref={frame}
      title={title}
      sandbox="allow-scripts allow-forms allow-popups"
      srcDoc={leadTo + html}
      style={{ position: 'relative', flex: 1, border: 0 }}
    />
  )
}
