import type { Moment } from 'moment'

import type { DateTimePickerMode } from './dateTimeVocabulary'
import { ModalCallbackRegistry } from '../fields/ModalCallbackRegistry'

export type DateTimeModalEntry = {
  /** Now unless given. */
  initialMoment?: Moment
  onSubmit: (picked: Moment) => void
  hint?: string
  mode: DateTimePickerMode
  title?: string
  minDate?: Moment
  maxDate?: Moment
  showButtons?: boolean
}

export class DateTimeModalCallbackRegistryClass extends ModalCallbackRegistry<DateTimeModalEntry> {
  constructor() {
    super('dt')
  }

  execute(id: string, picked: Moment) {
    this.take(id)?.onSubmit(picked)
  }
}

export const DateTimeModalCallbackRegistry = new DateTimeModalCallbackRegistryClass()
