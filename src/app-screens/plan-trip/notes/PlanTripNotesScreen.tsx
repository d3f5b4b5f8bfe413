import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { z } from 'zod'

import { AnalyticsHelper } from '@/app-core/analytics/AnalyticsHelper'
import { EventName } from '@/app-core/analytics/EventName'
import { routeDismiss } from '@/app-core/routing/navigation'
import type { PlanTripParams } from '@/app-core/routing/planTripParams'
import type { PlanTripNotesParamSchema } from '@/app-core/routing/planTripRoutes'
import { NoteAction, NoteType } from '@/app-core/routing/tripVocabulary'
import { Button } from '@/design-system/buttons/Button'
import { TextField } from '@/design-system/fields/TextField'
import type { TextInputHandle } from '@/design-system/inputs/TextInput'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

import { getNoteChange } from '../rules/getNoteChange'
import { getNoteTitle } from '../rules/getNoteTitle'
import { withParamsGuard } from '../start/planTripGuards'
import { PlanTripStore } from '../stores/PlanTripStore'

const texts = st.screens.locationNotes
/** The platform takes no longer ones. */
const longestNote = 2048

type Props = z.output<typeof PlanTripNotesParamSchema>

/** What the driver is told about the pickup or the drop-off of the planned trip. */
export const PlanTripNotesScreen = withParamsGuard<Props>(function PlanTripNotesScreen({
  type,
  mixpanelScreenName,
  params,
}: Props & { params: PlanTripParams }) {
  const isPickup = type === NoteType.Pickup
  const key = isPickup ? 'pickupNotes' : 'dropoffNotes'
  const [before] = useState(params[key] ?? '')
  const note = useRef(before)
  const field = useRef<TextInputHandle>(null)
  useEffect(() => field.current?.focus(), [])

  useEffect(
    () => () =>
      AnalyticsHelper.track(EventName.LocationNoteAction, {
        action: getNoteChange(before, note.current),
        hasNote: Boolean(note.current),
        noteType: type,
        screen: mixpanelScreenName,
      }),
    [before, type, mixpanelScreenName],
  )
  const save = () => {
    PlanTripStore.updateParams({ [key]: note.current })
    routeDismiss()
  }

  return (
    <LargeTitleScrollView
      title={getNoteTitle(type, before ? NoteAction.Edit : NoteAction.Add)}
      isDismissible
      showCloseButton
    >
      <View style={styles.content}>
        <Text variant="bodyMedium">{isPickup ? params.pickupAddress : params.dropoffAddress}</Text>
        <TextField
          ref={field}
          label={isPickup ? texts.pickupNote() : texts.dropoffNote()}
          hideLabel
          placeholder={texts.addDetailsForDriver()}
          value={before}
          onChange={(text) => (note.current = text)}
          maxLength={longestNote}
          multiline
          testID="notesInput"
        />
        <Text variant="bodySmall" color="contentSecondary">
          {texts.inputHint()}
        </Text>
      </View>
      <Button text={texts.saveButton()} onPress={save} style={styles.save} />
    </LargeTitleScrollView>
  )
})

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, padding: 16 },
  save: { marginHorizontal: 16 },
})
