import { StyleSheet } from 'react-native'

import { NoteAction, type NoteType } from '@/app-core/routing/tripVocabulary'
import { Text } from '@/design-system/text/Text'

import type { OnDemandSegmentProps } from './OnDemandSegmentProps'
import { LocationNotesAction } from '../LocationNotesAction'

type Props = Pick<OnDemandSegmentProps, 'onNoteActionPress'> & {
  type: NoteType
  stopDescription: string | null
  notes?: string | null
}

/** Where exactly the vehicle stops, and what the driver is told about it. */
export const PlaceDetails = ({ type, stopDescription, notes, onNoteActionPress }: Props) => (
  <>
    {stopDescription ? <Text variant="bodySmall">{stopDescription}</Text> : null}
    {notes ? <Text variant="bodySmall">{notes}</Text> : null}
    {onNoteActionPress && (
      <LocationNotesAction
        type={type}
        action={notes ? NoteAction.Edit : NoteAction.Add}
        onPress={onNoteActionPress}
        iconSize={14}
        textStyle={styles.link}
        hitSlop={8}
      />
    )}
  </>
)

const styles = StyleSheet.create({ link: { fontSize: 14 } })
