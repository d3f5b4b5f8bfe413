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
  const matches = Object.entries(document.paths)
    .map(([template, item]) => {
      const operation = item[method.toLowerCase() as HttpMethod]
      const inPath = operation && match(template, path)
      return inPath && { operation, inPath, shared: item.parameters ?? [] }
    })
    .filter((found) => found !== undefined)
    .sort((a, b) => Object.keys(a.inPath).length - Object.keys(b.inPath).length)

  const [found] = matches
  if (!found) return undefined
  const { operation, inPath, shared } = found
  const own = (operation.parameters ?? []).map((each) => resolve<Parameter>(document, each))
  return {
    operation,
    inPath,
    parameters: [...shared, ...own],
  }
}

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
