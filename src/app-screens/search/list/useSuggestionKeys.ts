import { useState } from 'react'

import { controlRoles } from '@/design-system/accessibility/controlRoles'
import type { TextInputProps } from '@/design-system/inputs/TextInput'

import { locationListId } from './LocationList'
import { getItemId } from './LocationListItem'
import type { LocationSuggestion } from '../rules/LocationSuggestion'

type KeyPress = Parameters<NonNullable<TextInputProps['onKeyPress']>>[0]

/** Lets the keys of a field move through the list of places below it, and choose from it. */
export function useSuggestionKeys(
  suggestions: readonly LocationSuggestion[],
  choose: (suggestion: LocationSuggestion) => void,
) {
  const [activeKey, setActiveKey] = useState<string>()
  const activeIndex = activeKey ? suggestions.findIndex(({ key }) => key === activeKey) : -1
  const active = suggestions[activeIndex]
  const forgetActive = () => setActiveKey(undefined)

  const onKeyPress = (event: KeyPress) => {
    // Only browsers tell the second.
    const { key, shiftKey } = event.nativeEvent as { key: string; shiftKey?: boolean }
    switch (key) {
      case 'ArrowUp':
        setActiveKey(suggestions[activeIndex - 1]?.key)
        break
      case 'ArrowDown':
        setActiveKey((suggestions[activeIndex + 1] ?? active)?.key)
        break
      case 'Tab':
        if (shiftKey) forgetActive()
        if (!active || shiftKey) return
      // falls through
      case 'Enter':
        if (active) choose(active)
        forgetActive()
        break
      case 'Escape':
        forgetActive()
        break
      default:
        return
    }
    // The field would move its cursor, or lose the focus.
    event.preventDefault()
  }
  return {
    activeIndex,
    forgetActive,
    entryProps: {
      ...controlRoles.suggestedEntry(
        suggestions.length > 0
          ? { id: locationListId, activeItemId: active && getItemId(activeIndex) }
          : undefined,
      ),
      onKeyPress,
    },
  }
}
