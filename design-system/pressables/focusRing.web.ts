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
