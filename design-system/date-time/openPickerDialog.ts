/*
 * Opens the device's date dialog with what the caller asks for, adding the app's language, button
 * texts and theme colours. Dark mode is derived from the text colour: light text means a dark
 * dialog.
 */
import { openDateDialog } from '@/device/date-dialog'
import type { DateDialogOptions } from '@/device/date-dialog/types'
import { st } from '@/locales'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { isLight } from '../theme/isLight'
import { ThemeColors } from '../theme/ThemeColors'

/**
 * Callers can set only these; the rest is spread after them and is filled in here.
 */
type Options = Pick<
  DateDialogOptions,
  'mode' | 'title' | 'value' | 'minimumDate' | 'maximumDate' | 'timeZone'
>

/** The platform's dialog for a day or a time, in the app's language and colours. */
export const openPickerDialog = (options: Options) =>
  openDateDialog({
    ...options,
    locale: LanguageHelper.getCurrentLanguageCode(),
    confirmText: st.common.alertOk(),
    cancelText: st.common.buttonCancel(),
    textColor: ThemeColors.contentPrimary,
    backgroundColor: ThemeColors.backgroundPrimary,
    isDark: isLight(ThemeColors.contentPrimary),
    accentColor: ThemeColors.interactivePrimary,
    testID: `${options.mode}Picker`,
  })
