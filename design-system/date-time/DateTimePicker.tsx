import { useEffect, useRef } from 'react'
import { View } from 'react-native'

import type { DateDialog } from '@/device/date-dialog/types'

import type { DateTimePickerProps } from './DateTimePicker.types'
import { openPickerDialog } from './openPickerDialog'
import { withDay, withTime } from './pickedMoment'
import { PickerRow } from './PickerRow'
import { usePickerRows } from './usePickerRows'

/** Picks a day, a time or both, each in a dialog of its own. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { value, onChange, minDate, maxDate, disabled } = props
  const { zone, date, time } = usePickerRows(props)
  const dialog = useRef<DateDialog>(undefined)
  useEffect(() => () => dialog.current?.close(), [])

  const pick = async (mode: 'date' | 'time', title: string) => {
    dialog.current = openPickerDialog({
      mode,
      title,
      value: value.toDate(),
      minimumDate: minDate?.toDate(),
      maximumDate: maxDate?.toDate(),
      timeZone: zone,
    })
    const picked = await dialog.current.picked
    dialog.current = undefined
    if (picked) onChange((mode === 'date' ? withDay : withTime)(value, picked, zone))
  }

  return (
    <View>
      {date && (
        <PickerRow {...date} isDisabled={disabled} onPress={() => void pick('date', date.label)} />
      )}
      {time && (
        <PickerRow {...time} isDisabled={disabled} onPress={() => void pick('time', time.label)} />
      )}
    </View>
  )
}
