import { View } from 'react-native'

import type { DateTimePickerProps } from './DateTimePicker.types'
import { withDay, withTime } from './pickedMoment'
import { PickerRow } from './PickerRow'
import { usePickerDialog } from './usePickerDialog'
import { usePickerRows } from './usePickerRows'

/** Picks a day, a time or both, each in a dialog of its own. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { value, onChange, minDate, maxDate, isDisabled } = props
  const { zone, date, time } = usePickerRows(props)
  const openDialog = usePickerDialog()

  const pick = async (mode: 'date' | 'time', title: string) => {
    const picked = await openDialog({
      mode,
      title,
      value: value.toDate(),
      minimumDate: minDate?.toDate(),
      maximumDate: maxDate?.toDate(),
      timeZone: zone,
    })
    if (picked) onChange((mode === 'date' ? withDay : withTime)(value, picked, zone))
  }

  return (
    <View>
      {date && (
        <PickerRow
          {...date}
          isDisabled={isDisabled}
          onPress={() => void pick('date', date.label)}
        />
      )}
      {time && (
        <PickerRow
          {...time}
          isDisabled={isDisabled}
          onPress={() => void pick('time', time.label)}
        />
      )}
    </View>
  )
}
