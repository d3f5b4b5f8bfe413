import { useEffect, useRef } from 'react'
import { View } from 'react-native'

import { openDateDialog } from '@/device/date-dialog'
import type { DateDialog } from '@/device/date-dialog/types'
import { st } from '@/locales'
import { LanguageHelper } from '@/locales/LanguageHelper'

import type { DateTimePickerProps } from './DateTimePicker.types'
import { withDay, withTime } from './pickedMoment'
import { PickerRow } from './PickerRow'
import { usePickerRows } from './usePickerRows'
import { isLight } from '../theme/isLight'
import { ThemeColors } from '../theme/ThemeColors'

/** Picks a day, a time or both, each in a dialog of its own. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { value, onChange, minDate, maxDate, disabled } = props
  const { zone, date, time } = usePickerRows(props)
  const dialog = useRef<DateDialog>(undefined)
  useEffect(() => () => dialog.current?.close(), [])

  const pick = async (mode: 'date' | 'time', title: string) => {
    dialog.current = openDateDialog({
      mode,
      title,
      value: value.toDate(),
      minimumDate: minDate?.toDate(),
      maximumDate: maxDate?.toDate(),
      timeZone: zone,
      locale: LanguageHelper.getCurrentLanguageCode(),
      confirmText: st.common.alertOk(),
      cancelText: st.common.buttonCancel(),
      textColor: ThemeColors.contentPrimary,
      backgroundColor: ThemeColors.backgroundPrimary,
      isDark: isLight(ThemeColors.contentPrimary),
      accentColor: ThemeColors.interactivePrimary,
      testID: `${mode}Picker`,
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
