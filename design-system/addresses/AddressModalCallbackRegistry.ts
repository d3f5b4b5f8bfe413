import { ModalCallbackRegistry } from '../fields/ModalCallbackRegistry'
import type { AddressPart } from '../forms/AddressInputRequiredFields'

export type AddressValue = { version: number } & Record<AddressPart, string>

export type AddressModalEntry = {
  value: AddressValue
  label?: string
  /** What the form found wrong with the address. */
  error?: string
  onChange: (value: AddressValue) => void
}

export class AddressModalCallbackRegistryClass extends ModalCallbackRegistry<AddressModalEntry> {
  constructor() {
    super('addr')
  }

  execute(id: string, value: AddressValue) {
    this.take(id)?.onChange(value)
  }
}

export const AddressModalCallbackRegistry = new AddressModalCallbackRegistryClass()
