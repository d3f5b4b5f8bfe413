import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'

import type { OpenDateDialog } from './types'

export const openDateDialog: OpenDateDialog = ({
  mode,
  title,
  value,
  minimumDate,
  maximumDate,
  timeZone,
  confirmText,
  cancelText,
  accentColor,
  testID,
}) => ({
  picked: new Promise((resolve, reject) =>
    DateTimePickerAndroid.open({
      mode,
      title,
      value,
      minimumDate,
      maximumDate,
      timeZoneName: timeZone,
      positiveButton: { label: confirmText, textColor: accentColor },
      negativeButton: { label: cancelText, textColor: accentColor },
      testID,
      onValueChange: (_event, picked) => resolve(picked),
      onDismiss: () => resolve(undefined),
      onError: reject,
    }),
  ),
  close: () => void DateTimePickerAndroid.dismiss(mode),
})
