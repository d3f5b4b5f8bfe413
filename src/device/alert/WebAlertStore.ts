import { makeAutoObservable } from 'mobx'

import type { AlertButton } from './types'

type WaitingAlert = { id: number; title: string; message?: string; buttons?: AlertButton[] }

/** What the rider hasn't answered yet. As on a phone, the next comes when the one before has been. */
export class WebAlertStoreClass {
  private waiting: readonly WaitingAlert[] = []
  private lastId = 0

  constructor() {
    makeAutoObservable(this)
  }

  private get first() {
    return this.waiting[0]
  }

  get showAlert() {
    return this.first !== undefined
  }

  /** Tells one alert from the next, whatever they say. */
  get id() {
    return this.first?.id
  }

  get title() {
    return this.first?.title
  }

  get message() {
    return this.first?.message
  }

  get buttons() {
    return this.first?.buttons
  }

  setAlert(title: string, message?: string, buttons?: AlertButton[]) {
    this.waiting = [...this.waiting, { id: ++this.lastId, title, message, buttons }]
  }

  clearAlert() {
    this.waiting = this.waiting.slice(1)
  }
}

export const WebAlertStore = new WebAlertStoreClass()
