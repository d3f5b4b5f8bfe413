import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

import type { FocusTrapProps } from './focusTrap'

const focusable = 'a[href], button, input, select, textarea, [tabindex="0"]'

/**
 * Screens hide those below them, so only an overlay has to hold the focus: Tab goes round inside it,
 * and the element that had the focus before gets it back.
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
      const inside = [...overlay.querySelectorAll<HTMLElement>(focusable)]
      const position = inside.indexOf(document.activeElement as HTMLElement)
      const next = position + (event.shiftKey ? -1 : 1)
      event.preventDefault()
      inside.at(next % inside.length)?.focus()
    }
    document.addEventListener('keydown', onKeyDown, true)
    return () => {
      document.removeEventListener('keydown', onKeyDown, true)
      if (before instanceof HTMLElement) before.focus()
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
