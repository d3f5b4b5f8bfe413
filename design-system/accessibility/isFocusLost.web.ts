/** Whether nothing in sight has the focus: it was on an element that is hidden or gone now. */
export function isFocusLost() {
  const { activeElement, body } = document
  return !activeElement || activeElement === body || activeElement.getClientRects().length === 0
}
