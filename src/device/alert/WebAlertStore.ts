import { makeAutoObservable } from 'mobx'

import type { AlertButton } from './types'

type OpenAlert = { id: number; title: string; message?: string; buttons?: AlertButton[] }

/** The alerts open in the page. As on a phone, a later one lies on top and hides none for good. */
export class WebAlertStoreClass {
  private open: readonly OpenAlert[] = []
  private lastId = 0

  constructor() {
    makeAutoObservable(this)
  }

  private get top() {
    return this.open.at(-1)
  }

  get showAlert() {
    return this.top !== undefined
  }

  /** Tells one alert from the next, whatever they say. */
  get id() {
    return this.top?.id
  }

  get title() {
    return this.top?.title
  }

  get message() {
    return this.top?.message
  }

  get buttons() {
    return this.top?.buttons
  }

  setAlert(title: string, message?: string, buttons?: AlertButton[]) {
    this.open = [...this.open, { id: ++this.lastId, title, message, buttons }]
  }

  clearAlert() {
    this.open = this.open.slice(0, -1)
  }
}

export const WebAlertStore = new WebAlertStoreClass()
