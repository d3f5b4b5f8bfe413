import type { ReturnPageProps } from './types'
import { useFrameMessages } from '../script-page/useFrameMessages'

const leadTo = "<script>const leadTo = (address) => parent.postMessage(address, '*')</script>"

/**
 * The same in a frame, which is a stranger to the app's own page. Nobody can see where it leads, so the
 * page tells it instead.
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
