import { Case } from './case'

/** The values of an enumeration made by `defineEnum`, as a type. */
export type EnumValue<Enumeration> = Enumeration[keyof Enumeration]

type Members<Value extends string, Exceptions extends Record<string, Value>> = Readonly<
  { [V in Exclude<Value, Exceptions[keyof Exceptions]> as Capitalize<V>]: V } & Exceptions
>

/**
 * A string enumeration in the platform's usual form: each key is its value with the first letter
 * raised. Members whose key differs are named in `exceptions`; `values` alone gives the order.
 *
 *     export const Fruit = defineEnum(['apple', 'kiwi', 'url'], { URL: 'url' })
 *     export type Fruit = EnumValue<typeof Fruit> // 'apple' | 'kiwi' | 'url'
 */
export function defineEnum<
  const Value extends string,
  const Exceptions extends Record<string, Value> = Record<never, never>,
>(values: readonly Value[], exceptions?: Exceptions): Members<Value, Exceptions> {
  const keyOf = new Map(Object.entries(exceptions ?? {}).map(([key, value]) => [value, key]))
  return Object.fromEntries(
    values.map((value) => [keyOf.get(value) ?? Case.uppercaseFirst(value), value]),
  ) as Members<Value, Exceptions>
}
