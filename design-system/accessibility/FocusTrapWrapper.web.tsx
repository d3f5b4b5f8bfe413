import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'
import type { FocusTrapProps } from './focusTrap'
import { tabStops } from './tabStops'

/**
 * Screens hide those below them, so only an overlay has to hold the focus: Tab goes round inside it.
 * Then the element that had the focus gets it back, or the screen that has taken its place.
 */
export function FocusTrapWrapper({
  children,
  onClose,
  asOverlay,
  accessibilityLabel,
}: FocusTrapProps) {
  const container = useRef<View>(null)
  const latestOnClose = useRef(onClose)
  useEffect(() => {
    latestOnClose.current = onClose
  })

  useEffect(() => {
    if (!asOverlay) return
    const overlay = container.current as unknown as HTMLElement
    const before = document.activeElement

    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key === 'Escape') latestOnClose.current?.()
      if (event.key !== 'Tab') return
      const inside = [...overlay.querySelectorAll<HTMLElement>(tabStops)]
      const position = inside.indexOf(document.activeElement as HTMLElement)
      const next = event.shiftKey ? Math.max(position, 0) - 1 : position + 1
      event.preventDefault()
      inside.at(next % inside.length)?.focus()
    }
    document.addEventListener('keydown', onKeyDown, true)
    return () => {
      document.removeEventListener('keydown', onKeyDown, true)
      if (document.activeElement !== document.body) return
      if (before instanceof HTMLElement && before.getClientRects().length) before.focus()
      else AccessibilityFocusHelper.refocus()
    }
  }, [asOverlay])

  if (!asOverlay) return children
  return (
    <View ref={container} aria-label={accessibilityLabel} style={styles.overlay}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
})
