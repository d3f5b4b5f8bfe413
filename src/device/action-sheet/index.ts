import type { ShowActionSheet } from './types'
import { showAlert } from '../alert'
import { AlertButtonStyle } from '../alert/types'

/** Where the system has no such sheet, its dialog offers the same choice. */
export const showActionSheet: ShowActionSheet = ({
  title,
  options,
  cancelIndex,
  destructiveIndex,
}) =>
  new Promise((resolve) => {
    const buttons = options.map((text, index) => ({
      text,
      style:
        index === cancelIndex
          ? AlertButtonStyle.Cancel
          : index === destructiveIndex
            ? AlertButtonStyle.Destructive
            : AlertButtonStyle.Default,
      onPress: () => resolve(index),
    }))
    showAlert(title, undefined, buttons, { cancelable: false })
  })
