import { ThemeColors } from '../theme/ThemeColors'

/**
 * The ring that shows a keyboard's focus, on a light rim so that it is seen on any colour. A heading
 * that only takes focus for the screen reader's sake shows none.
 */
const style = document.createElement('style')
style.textContent = `
  :where(:focus-visible) { outline: 3px solid ${ThemeColors.focusOutline}; outline-offset: 2px }
  [tabindex="-1"]:focus-visible { outline: none }
`
document.head.append(style)

/** Room for the ring, where there is any: a page that fills its pager would be turned. */
const widestMargin = 8

type Span = readonly [from: number, to: number]

/** How far to scroll so that an element is in its frame, or at least its beginning. */
function findShift(element: Span, frame: Span) {
  const spare = frame[1] - frame[0] - (element[1] - element[0])
  const margin = Math.min(widestMargin, Math.max(0, spare / 2))
  const [before, after] = [element[0] - margin - frame[0], element[1] + margin - frame[1]]
  return before < 0 ? before : Math.max(0, Math.min(before, after))
}

/** By themselves, browsers scroll only to what is wholly out of view: of a button, a corner would do. */
document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof Element) || !target.matches(':focus-visible')) return
  for (let around = target.parentElement; around; around = around.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(around)
    const [inner, outer] = [target.getBoundingClientRect(), around.getBoundingClientRect()]
    const across = findShift([inner.left, inner.right], [outer.left, outer.right])
    const down = findShift([inner.top, inner.bottom], [outer.top, outer.bottom])
    const left = overflowX === 'auto' ? across : 0
    const top = overflowY === 'auto' ? down : 0
    // Even by nothing, it would end a scrolling that is under way.
    if (left || top) around.scrollBy({ left, top })
  }
})
