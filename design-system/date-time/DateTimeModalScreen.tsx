import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { moment } from '@quillon/time/moment'

import { routeBack } from '@/app-core/routing/navigation'
import { getPickerZone } from '@/app-core/time/dateFields'
import { st } from '@/locales'

import {
  DateTimeModalCallbackRegistry,
  type DateTimeModalEntry,
} from './DateTimeModalCallbackRegistry'
import { DateTimePicker } from './DateTimePicker'
import { DateTimePickerMode } from './dateTimeVocabulary'
import { withinLimits } from './pickedMoment'
import { Button } from '../buttons/Button'
import { ButtonWrapper } from '../buttons/ButtonWrapper'
import { useModalEntry } from '../fields/useModalEntry'
import { LargeTitleScrollView } from '../scroll-screens/LargeTitleScrollView'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

/** Picks the day or time that a field asked for. */
export function DateTimeModalScreen({ callbackId }: { callbackId: string }) {
  const entry = useModalEntry(DateTimeModalCallbackRegistry, callbackId)
  return entry ? <Picking callbackId={callbackId} {...entry} /> : null
}

function Picking({
  callbackId,
  title,
  hint,
  initialMoment,
  mode,
  showButtons,
  minDate,
  maxDate,
}: DateTimeModalEntry & { callbackId: string }) {
  const [value, setValue] = useState(() =>
    withinLimits(initialMoment ?? moment(), minDate, maxDate),
  )
  const confirm = () => {
    DateTimeModalCallbackRegistry.execute(callbackId, value)
    routeBack()
  }
  return (
    <LargeTitleScrollView
      title={title}
      isDismissible
      style={styles.screen}
      footer={
        <ButtonWrapper>
          <Button text={st.common.done()} onPress={confirm} />
        </ButtonWrapper>
      }
    >
      {hint ? (
        <View style={styles.hint}>
          <Text>{hint}</Text>
        </View>
      ) : null}
      <View style={styles.picker}>
        <DateTimePicker
          mode={mode}
          value={value}
          onChange={setValue}
          // A day without a time was parsed in the picker's zone. Shown in another one, it could
          // become the day before.
          useOrgTimezone={mode !== DateTimePickerMode.Date || getPickerZone() !== undefined}
          showButtons={showButtons}
          minDate={minDate}
          maxDate={maxDate}
        />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: ThemeColors.backgroundPrimary },
  hint: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 6,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.borderPrimary,
  },
  picker: { flex: 1, padding: 16 },
})
