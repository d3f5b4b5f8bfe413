import { NoteAction, NoteType } from '@/app-core/routing/tripVocabulary'
import { st } from '@/locales'

/** "Add Pickup Note" */
export function getNoteTitle(type: NoteType, action: NoteAction): string {
  const { addPickupNote, editPickupNote, addDropoffNote, editDropoffNote } =
    st.screens.locationNotes
  const [add, edit] =
    type === NoteType.Pickup ? [addPickupNote, editPickupNote] : [addDropoffNote, editDropoffNote]
  return action === NoteAction.Add ? add() : edit()
}
