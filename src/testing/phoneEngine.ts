import missing from '../../scripts/missing-on-phones'

/* The engine of unit tests is Node.js, which can more than the phones'. */

/** Who reads a property is the third on the stack, after this function and the property itself. */
function isReadBySandbox() {
  const { prepareStackTrace } = Error
  Error.prepareStackTrace = (_error, sites) => sites[2]?.getFileName()
  const file = new Error().stack as string | undefined
  Error.prepareStackTrace = prepareStackTrace
  return /[\\/]sandbox[\\/]/.test(file ?? '')
}

/** The sandbox shares the process, but it is a server's code and keeps what a server has. */
function takeAway(owner: object, names: readonly string[]) {
  for (const name of names) {
    const value: unknown = Reflect.get(owner, name)
    Object.defineProperty(owner, name, {
      configurable: true,
      get: () => (isReadBySandbox() ? value : undefined),
    })
  }
}

takeAway(globalThis, missing.globals)
takeAway(Intl, missing.Intl)
takeAway(Array.prototype, missing.arrayMethods)
