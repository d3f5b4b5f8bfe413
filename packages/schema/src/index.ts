export * from 'zod'
export { Case } from './case'
export { defineEnum, type EnumValue } from './defineEnum'
export {
  buildDiscriminatorEnum,
  extractDiscriminatorValues,
  satisfiesSchema,
  toJSONSchema,
} from './schema'
