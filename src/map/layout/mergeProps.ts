type Handler = (...values: never[]) => void

/**
 * The defaults under whatever the records say. Of a handler that several records bring, each is called.
 */
export function mergeProps<Props extends object>(
  defaults: Props,
  records: Iterable<Props>,
  handlerKeys: readonly (keyof Props)[],
): Props {
  const merged = { ...defaults }
  const handlers = new Map<keyof Props, Handler[]>()

  for (const record of records) {
    for (const key of Object.keys(record) as (keyof Props)[]) {
      const value = record[key]
      if (value === undefined) continue
      if (!handlerKeys.includes(key)) merged[key] = value
      else handlers.set(key, [...(handlers.get(key) ?? []), value as Handler])
    }
  }
  for (const [key, all] of handlers) {
    const callAll: Handler = (...values) => all.forEach((handler) => handler(...values))
    merged[key] = callAll as Props[typeof key]
  }
  return merged
}
