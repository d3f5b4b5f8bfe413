import { createContext, useContext, useEffect } from 'react'

import { AccessibilityFocusHelper, type ElementReference } from './AccessibilityFocusHelper'

/** The id of the screen around. What a screen draws outside itself must be given it to have it. */
export const ScreenIdContext = createContext<string | undefined>(undefined)

/** Makes an element the one that gets focus when its screen opens. */
export function useDefaultFocus(element: ElementReference, isDefault: boolean) {
  // Not whichever is current: two screens may open at once, or this one be covered by another.
  const screen = useContext(ScreenIdContext)
  useEffect(() => {
    if (isDefault) AccessibilityFocusHelper.setDefault(element, screen)
  }, [element, isDefault, screen])
}
