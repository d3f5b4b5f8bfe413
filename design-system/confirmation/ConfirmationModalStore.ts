import { makeAutoObservable } from 'mobx'

import type { EnumValue } from '@quillon/schema/defineEnum'

import { st } from '@/locales'

export const ConfirmationModalViewMode = { FULL: 'full', HALF: 'half' } as const
export type ConfirmationModalViewMode = EnumValue<typeof ConfirmationModalViewMode>

export interface IConfirmationModelParams {
  text?: string
  viewMode?: ConfirmationModalViewMode
}

export const DEFAULT_PARAMS = {
  viewMode: ConfirmationModalViewMode.FULL as ConfirmationModalViewMode,
  /** Asked for anew, as the device's language may still be on its way when the app loads. */
  get text() {
    return st.common.done()
  },
}

export class ConfirmationModalStoreClass {
  readonly storeName = 'ConfirmationModalStore'
  open = false
  params = DEFAULT_PARAMS

  constructor() {
    makeAutoObservable(this)
  }

  setOpen(params: IConfirmationModelParams = {}) {
    this.params = { ...DEFAULT_PARAMS, ...params }
    this.open = true
  }

  /** The text stays for the time of the fade. */
  setClose() {
    this.open = false
  }
}

export const ConfirmationModalStore = new ConfirmationModalStoreClass()
