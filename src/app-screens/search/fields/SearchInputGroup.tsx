import { useEffect, useRef } from 'react'

import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { controlRoles } from '@/design-system/accessibility/controlRoles'
import type { TextInputHandle, TextInputProps } from '@/design-system/inputs/TextInput'

import { EndFieldsFrame } from './EndFieldsFrame'
import { SearchInput } from './SearchInput'
import type { EndProblems } from '../rules/PointValidator'

type Props = Pick<TextInputProps, 'onKeyPress'> & {
  focused: SearchLocationType
  originValue: string
  originIsLoading: boolean
  destinationValue: string
  destinationIsLoading: boolean
  validation: EndProblems
  onChange: (type: SearchLocationType, text: string) => void
  onFocus: (type: SearchLocationType) => void
  onSwapPress: () => void
}

const { Origin, Destination } = SearchLocationType

/** Where from, where to, and what is wrong with either. */
export function SearchInputGroup({
  focused,
  originValue,
  originIsLoading,
  destinationValue,
  destinationIsLoading,
  validation,
  onChange,
  onFocus,
  onSwapPress,
  ...entry
}: Props) {
  const origin = useRef<TextInputHandle>(null)
  const destination = useRef<TextInputHandle>(null)
  useEffect(() => {
    const input = (focused === Origin ? origin : destination).current
    input?.focus()
    input?.selectAll()
  }, [focused])

  const propsOf = (type: SearchLocationType) => ({
    // The list of suggestions belongs to the field that is searched.
    ...(type === focused ? entry : controlRoles.suggestedEntry()),
    type,
    error: validation[type],
    onChange: (text: string) => onChange(type, text),
    onFocus: () => onFocus(type),
  })
  return (
    <EndFieldsFrame validation={validation} onSwapPress={onSwapPress}>
      <SearchInput
        {...propsOf(Origin)}
        ref={origin}
        text={originValue}
        isLoading={originIsLoading}
      />
      <SearchInput
        {...propsOf(Destination)}
        ref={destination}
        text={destinationValue}
        isLoading={destinationIsLoading}
      />
    </EndFieldsFrame>
  )
}
