import type { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { Spinner } from '@/design-system/states/Spinner'

import { ClearableInput, type ClearableInputProps } from './ClearableInput'
import { EndGlyph, getPrompt, joinedCorners } from './searchEnds'

type Props = Omit<ClearableInputProps, 'type'> & { type: SearchLocationType; isLoading: boolean }

/** The field for one end of the trip. */
export const SearchInput = ({ type, isLoading, ...rest }: Props) => (
  <ClearableInput
    {...rest}
    label={getPrompt(type)}
    placeholder={getPrompt(type)}
    leftSlot={isLoading ? <Spinner size={16} /> : <EndGlyph type={type} />}
    containerStyle={joinedCorners(type)}
    borderStyle={joinedCorners(type)}
  />
)
