import type { SheetMover } from './SheetMover'

/** How far a finger may stray in a tap. */
const tapRadius = 6
/** What is moved or marked by dragging keeps its own drags. */
const draggable = 'input, textarea, select, [role="slider"], [contenteditable="true"]'

const isScroller = (element: Element) =>
  element.scrollHeight > element.clientHeight &&
  /auto|scroll/.test(getComputedStyle(element).overflowY)

function findScroller(element: Element, panel: Element): Element | undefined {
  if (element === panel || !element.parentElement) return undefined
  return isScroller(element) ? element : findScroller(element.parentElement, panel)
}

/**
 * Lets a finger or a mouse drag the sheet. Content that scrolls takes over once the sheet is at its
 * highest place, and gives the sheet back at its own beginning.
 */
export function watchDrags(panel: HTMLElement, head: HTMLElement, sheet: SheetMover) {
  let press: { id: number; x: number; y: number; target: Element } | undefined
  let drag: { offset: number; last: PointerEvent; speed: number } | undefined

  const mayDrag = (target: Element, isUpwards: boolean) => {
    const isFromHandle = head.contains(target)
    if (isFromHandle || !sheet.allowsDrag(false)) return isFromHandle && sheet.allowsDrag(true)
    const scroller = findScroller(target, panel)
    return !scroller || (isUpwards ? !sheet.isAtTop : scroller.scrollTop <= 0)
  }

  const down = (event: PointerEvent) => {
    const target = event.target as Element
    if (!event.isPrimary || event.button !== 0 || target.closest(draggable)) return
    press = { id: event.pointerId, x: event.clientX, y: event.clientY, target }
  }

  const move = (event: PointerEvent) => {
    if (event.pointerId !== press?.id) return
    if (!drag) {
      const across = event.clientX - press.x
      const along = event.clientY - press.y
      if (Math.hypot(across, along) < tapRadius) return
      if (Math.abs(across) > Math.abs(along) || !mayDrag(press.target, along < 0)) {
        press = undefined
        return
      }
      panel.setPointerCapture(event.pointerId)
      drag = { offset: sheet.top - event.clientY, last: event, speed: 0 }
      sheet.startDrag()
    }
    const time = event.timeStamp - drag.last.timeStamp
    if (time > 0) drag.speed = ((event.clientY - drag.last.clientY) / time) * 1000
    drag.last = event
    sheet.drag(event.clientY + drag.offset)
  }

  const up = (event: PointerEvent) => {
    if (event.pointerId !== press?.id) return
    press = undefined
    if (!drag) return
    // A finger that rested before it was lifted lends the sheet no speed.
    const isStill = event.timeStamp - drag.last.timeStamp > 100
    sheet.release(isStill ? 0 : drag.speed)
    drag = undefined
    swallowClick()
  }

  /** The end of a drag is no press of what lies under it. */
  const swallowClick = () => {
    const swallow = (event: Event) => event.stopPropagation()
    addEventListener('click', swallow, { capture: true, once: true })
    setTimeout(() => removeEventListener('click', swallow, { capture: true }))
  }

  /** Otherwise the browser starts to scroll and ends the drag. */
  const keepFinger = (event: TouchEvent) => {
    if (drag && event.cancelable) event.preventDefault()
  }

  panel.addEventListener('pointerdown', down)
  // A quick mouse has left the sheet before it counts as dragging.
  addEventListener('pointermove', move)
  addEventListener('pointerup', up)
  addEventListener('pointercancel', up)
  panel.addEventListener('touchmove', keepFinger, { passive: false })
  return () => {
    panel.removeEventListener('pointerdown', down)
    removeEventListener('pointermove', move)
    removeEventListener('pointerup', up)
    removeEventListener('pointercancel', up)
    panel.removeEventListener('touchmove', keepFinger)
  }
}
