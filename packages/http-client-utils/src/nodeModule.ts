/**
 * A module of Node.js, or nothing on phones and in browsers. Asked for at run time, so that no
 * bundler looks for it.
 */
export function nodeModule<Name extends 'async_hooks' | 'http' | 'https'>(name: Name) {
  const runtime = globalThis.process as Partial<NodeJS.Process> | undefined
  return runtime?.getBuiltinModule?.(name)
}
