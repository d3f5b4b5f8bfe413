import type { NoteAction, NoteType } from '@/app-core/routing/tripVocabulary'

/** What a screen asks of the rides in its timeline. */
export type OnDemandSegmentProps = {
  /** Lets riders write notes for the driver. */
  onNoteActionPress?: (type: NoteType, action: NoteAction) => void
  /** The screen itself says that the ride doesn't take place. */
  hideBadges?: boolean
}
