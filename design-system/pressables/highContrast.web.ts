/**
 * In the high contrast of Windows all backgrounds are alike, and with them what is chosen and what isn't.
 * There a border tells the chosen, and a thinner one where to press.
 */
const style = document.createElement('style')
style.textContent = `
  @media (forced-colors: active) {
    [role=switch] { forced-color-adjust: none }
    :is(button, [role=switch], [aria-checked=true], [aria-selected=true], [aria-pressed=true])::after {
      content: ""; position: absolute; inset: 0; border: 1px solid; border-radius: inherit;
      pointer-events: none
    }
    :is([aria-checked=true], [aria-selected=true], [aria-pressed=true])::after {
      border: 4px solid Highlight
    }
  }
`
document.head.append(style)
