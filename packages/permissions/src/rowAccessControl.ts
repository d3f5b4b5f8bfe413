import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RowAccessControlNamespace = defineEnum(['orvia', 'operations'])
export type RowAccessControlNamespace = EnumValue<typeof RowAccessControlNamespace>

/** The kinds of records whose access is given record by record; each value begins with its namespace. */
export const RowAccessControlObject = {
  CaseType: 'orvia_case_type',
  Form: 'orvia_form',
  Provider: 'operations_provider',
} as const
export type RowAccessControlObject = EnumValue<typeof RowAccessControlObject>

export class RowAccessControlSchema {
  static getObjects(): { object: RowAccessControlObject }[] {
    return Object.values(RowAccessControlObject).map((object) => ({ object }))
  }

  static getAllDefinitionNames(): RowAccessControlObject[] {
    return this.getObjects().map(({ object }) => object)
  }
}
