import PlatformPicker from '@react-native-community/datetimepicker'
import { View } from 'react-native'

import { LanguageHelper } from '@/locales/LanguageHelper'

import type { DateTimePickerProps } from './DateTimePicker.types'
import { inZone } from './pickedMoment'
import { PickerRow } from './PickerRow'
import { usePickerRows } from './usePickerRows'
import { ThemeColors } from '../theme/ThemeColors'

/** A wheel that is always open and reports every turn. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { value, onChange, mode, minDate, maxDate, isDisabled, showButtons = true } = props
  const { zone, date, time } = usePickerRows(props)
  return (
    <View>
      {showButtons && date && <PickerRow {...date} isDisabled />}
      {showButtons && time && <PickerRow {...time} isDisabled />}
      <PlatformPicker
        mode={mode}
        display="spinner"
        value={value.toDate()}
        minimumDate={minDate?.toDate()}
        maximumDate={maxDate?.toDate()}
        timeZoneName={zone}
        locale={LanguageHelper.getCurrentLanguageCode()}
        textColor={ThemeColors.contentPrimary}
        disabled={isDisabled}
        onValueChange={(_event, picked) => onChange(inZone(picked))}
      />
    </View>
  )
}
