import type { ShowAlert } from './types'
import { WebAlertStore } from './WebAlertStore'

export const showAlert: ShowAlert = (title, message, buttons) =>
  WebAlertStore.setAlert(title, message, buttons)
