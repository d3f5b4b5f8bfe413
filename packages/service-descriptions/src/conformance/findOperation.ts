import { resolve } from './resolve'
import type { ApiDocument, HttpMethod, Operation, Parameter } from '../builders/openapi'

export type FoundOperation = {
  operation: Operation
  /** Those of the path and the operation's own. */
  parameters: readonly Parameter[]
  /** The values that stand in the path. */
  inPath: Record<string, string>
}

/** The operation that answers a method on a path. Spelled-out paths go before "{id}". */
export function findOperation(
  document: ApiDocument,
  method: string,
  path: string,
): FoundOperation | undefined {
  const [found] = Object.entries(document.paths)
    .flatMap(([template, item]): FoundOperation[] => {
      const operation = item[method.toLowerCase() as HttpMethod]
      const inPath = operation && match(template, path)
      if (!inPath) return []
      const own = (operation.parameters ?? []).map((each) => resolve<Parameter>(document, each))
      return [{ operation, inPath, parameters: [...(item.parameters ?? []), ...own] }]
    })
    .filter(({ inPath, parameters }) => !parameters.some((each) => isWordForId(each, inPath)))
    .sort((a, b) => Object.keys(a.inPath).length - Object.keys(b.inPath).length)
  return found
}

/** In "/paymentMethods/walletTransactions" the last part is a path of its own and no wrong id. */
const isWordForId = ({ name, schema }: Parameter, inPath: FoundOperation['inPath']) =>
  schema.format === 'uuid' && /^[a-z]+([A-Z][a-z]+)*$/.test(inPath[name] ?? '')

function match(template: string, path: string): Record<string, string> | undefined {
  const parts = template.split('/')
  const values = path.split('/')
  if (parts.length !== values.length) return undefined
  const inPath: Record<string, string> = {}
  for (const [index, part] of parts.entries()) {
    const name = /^{(\w+)}$/.exec(part)?.[1]
    if (name) inPath[name] = decodeURIComponent(values[index]!)
    else if (part !== values[index]) return undefined
  }
  return inPath
}
