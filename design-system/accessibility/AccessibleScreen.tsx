import { useIsFocused } from 'expo-router'
import { useEffect, useState } from 'react'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'
import { focusOnArrival } from './focusOnArrival'
import type { FocusTrapProps } from './focusTrap'
import { FocusTrapWrapper } from './FocusTrapWrapper'
import { InFrontContext } from './InFrontContext'
import { ScreenIdContext } from './useDefaultFocus'
import { useFocusCallback } from './useFocusCallback'

export type AccessibleScreenProps = FocusTrapProps & {
  /** Only for screens whose focus memory must outlive them; others get an id of their own. */
  name?: string
  /** Keeps the focus of screen readers and keyboards inside the screen. */
  asModal?: boolean
}

const makeId = () => Math.random().toString(36).slice(2, 15)

/** Every route's screen stands in one: it tells the focus memory which screen is current. */
export function AccessibleScreen({ name, asModal, children, ...trap }: AccessibleScreenProps) {
  const [id] = useState(() => {
    const ownId = name ?? makeId()
    // Now, so that it is current before the elements inside register themselves.
    AccessibilityFocusHelper.setScreen(ownId)
    return ownId
  })
  useFocusCallback(() => {
    AccessibilityFocusHelper.setScreen(id)
    return focusOnArrival()
  })
  useEffect(() => () => AccessibilityFocusHelper.clearScreen(id), [id])

  return (
    <ScreenIdContext.Provider value={id}>
      <InFrontContext.Provider value={useIsFocused()}>
        {asModal ? <FocusTrapWrapper {...trap}>{children}</FocusTrapWrapper> : children}
      </InFrontContext.Provider>
    </ScreenIdContext.Provider>
  )
}
