import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'

import type { DateDialog, DateDialogOptions, OpenDateDialog } from './types'

const openDialogs = new Map<DateDialogOptions['mode'], DateDialog>()

/** Of two quick presses the system answers only the first, so that both get the same dialog. */
export const openDateDialog: OpenDateDialog = (options) => {
  const { mode } = options
  const dialog = openDialogs.get(mode) ?? {
    picked: ask(options).finally(() => openDialogs.delete(mode)),
    close: () => void DateTimePickerAndroid.dismiss(mode),
  }
  openDialogs.set(mode, dialog)
  return dialog
}

const ask = ({
  mode,
  value,
  minimumDate,
  maximumDate,
  timeZone,
  confirmText,
  cancelText,
  accentColor,
  testID,
}: DateDialogOptions) =>
  new Promise<Date | undefined>((resolve, reject) =>
    DateTimePickerAndroid.open({
      mode,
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
  )
