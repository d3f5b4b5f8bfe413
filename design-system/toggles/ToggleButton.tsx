/*
 * Keeps the on/off state within the button: a press flips it, then calls the caller's handler
 * without arguments. The remaining props are spread last, so they can override the role props.
 */
import { useState } from 'react'

import { controlRoles } from '../accessibility/controlRoles'
import { PressArea } from '../pressables/PressArea'
import type { PressAreaProps } from '../pressables/pressArea.types'

export type ToggleButtonProps = Omit<PressAreaProps, 'onPress'> & { onPress?: () => void }

/** A button that stays on until the next press. */
export function ToggleButton({ onPress, ...rest }: ToggleButtonProps) {
  const [isOn, setOn] = useState(false)
  return (
    <PressArea
      {...controlRoles.toggleButton(isOn)}
      onPress={() => {
        setOn(!isOn)
        onPress?.()
      }}
      {...rest}
    />
  )
}
