import { useMemo } from 'react'

/** The row of a variant. */
export const useDataType = <Key extends PropertyKey, Row>(
  key: Key,
  table: Readonly<Record<Key, Row>>,
): Row => useMemo(() => table[key], [key, table])
