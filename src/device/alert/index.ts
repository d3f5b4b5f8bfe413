import { Alert, AppState, Platform } from 'react-native'

import type { ShowAlert } from './types'

/** What the rider hasn't answered yet, in the order in which it came. */
const waiting: Parameters<ShowAlert>[] = []
/** Stands for the system's dialog with the first of them. */
let dialog: object | undefined

/**
 * One at a time, and only while the app is in front: Android never shows a dialog that comes in the
 * background, and closes an open one for the next without a word to who waits for its answer.
 */
export const showAlert: ShowAlert = (...alert) => {
  waiting.push(alert)
  showNext()
}

AppState.addEventListener('change', (state) => {
  if (state !== 'active') return
  // Android may have closed it meanwhile, with the window to which it belonged. If not, this replaces it.
  if (Platform.OS === 'android') dialog = undefined
  showNext()
})

function showNext() {
  const [next] = waiting
  if (!next || dialog || AppState.currentState !== 'active') return
  const [title, message, buttons = [{ text: 'OK' }], options] = next
  const shown = (dialog = {})

  const answer = (act?: () => void) => {
    if (dialog !== shown) return
    dialog = undefined
    waiting.shift()
    try {
      act?.()
    } finally {
      showNext()
    }
  }
  Alert.alert(
    title,
    message,
    buttons.map((button) => ({ ...button, onPress: () => answer(button.onPress) })),
    {
      ...options,
      // In the background it was the system, not the rider.
      onDismiss: () => AppState.currentState === 'active' && answer(options?.onDismiss),
    },
  )
}
