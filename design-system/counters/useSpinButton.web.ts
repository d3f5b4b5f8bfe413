import type { KeyboardEvent } from 'react'
import type { ViewProps } from 'react-native'

import type { SpinButtonOptions, UseSpinButton } from './spinButton.types'

const directions: Partial<Record<string, Parameters<SpinButtonOptions['onStep']>[0]>> = {
  ArrowUp: 'increment',
  ArrowRight: 'increment',
  ArrowDown: 'decrement',
  ArrowLeft: 'decrement',
}

/** Browsers say the new value by themselves. */
export const useSpinButton: UseSpinButton = ({ label, value, min, max, isDisabled, onStep }) =>
  ({
    role: 'spinbutton',
    tabIndex: 0,
    'aria-disabled': isDisabled,
    'aria-label': label,
    'aria-valuenow': value,
    'aria-valuemin': min,
    'aria-valuemax': Number.isFinite(max) ? max : undefined,
    onKeyDown(event: KeyboardEvent) {
      const direction = directions[event.key]
      if (!direction) return
      event.preventDefault()
      if (!isDisabled) onStep(direction)
    },
  }) as ViewProps
