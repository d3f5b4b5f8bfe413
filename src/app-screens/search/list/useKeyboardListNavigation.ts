import type { TextInputProps } from '@/design-system/inputs/TextInput'

type KeyPress = Parameters<NonNullable<TextInputProps['onKeyPress']>>[0]

/** Lets the keys of a field move through the list below it, and choose from it. */
export const useKeyboardListNavigation =
  (
    count: number,
    activeIndex: number,
    setActiveIndex: (index: number) => void,
    chooseActive: () => void,
  ) =>
  (event: KeyPress) => {
    const isActive = activeIndex >= 0
    switch (event.nativeEvent.key) {
      case 'ArrowUp':
        setActiveIndex(Math.max(activeIndex - 1, -1))
        break
      case 'ArrowDown':
        setActiveIndex(Math.min(activeIndex + 1, count - 1))
        break
      case 'Enter':
        if (isActive) chooseActive()
        break
      case 'Tab':
        if (!isActive) return
        chooseActive()
        break
      case 'Escape':
        setActiveIndex(-1)
        break
      default:
        return
    }
    // The field would move its cursor, or lose the focus.
    event.preventDefault()
  }
