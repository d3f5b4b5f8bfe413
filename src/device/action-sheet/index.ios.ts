import { ActionSheetIOS } from 'react-native'

import type { ShowActionSheet } from './types'

export const showActionSheet: ShowActionSheet = ({
  title,
  options,
  cancelIndex,
  destructiveIndex,
}) =>
  new Promise((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title,
        options: [...options],
        cancelButtonIndex: cancelIndex,
        destructiveButtonIndex: destructiveIndex,
      },
      resolve,
    )
  })
