import { readFileSync } from 'node:fs'
import ts from 'typescript'

/** The places in a module's list of others that its body reads as it runs, not in a function for later. */
function findNeeded(body) {
  const places = []
  const visit = (node) => {
    if (ts.isFunctionLike(node)) return
    if (ts.isCallExpression(node) && node.expression.getText() === 'require') {
      places.push(node.arguments[0].argumentExpression.text)
    }
    ts.forEachChild(node, visit)
  }
  ts.forEachChild(body, visit)
  return places
}

/**
 * How many modules of a phone's readable bundle run by merely being named, before the app does
 * anything: those of its entries, whatever these need at once, and so on.
 */
export function countStartModules(file) {
  const text = readFileSync(file, 'utf8')
  const { statements } = ts.createSourceFile(file, text, ts.ScriptTarget.Latest, true)
  const calls = statements.map(({ expression }) => expression).filter((each) => each?.arguments)
  const callsOf = (name) => calls.filter(({ expression }) => expression.getText() === name)

  const modules = new Map(
    callsOf('__d').map(({ arguments: [definition, id, others] }) => [
      id.text,
      { body: definition.body, others: others?.elements ?? [] },
    ]),
  )
  const started = new Set()
  const start = (id) => {
    if (started.has(id)) return
    started.add(id)
    const { body, others } = modules.get(id)
    for (const place of findNeeded(body)) start(others[place].text)
  }
  callsOf('__r').forEach((call) => start(call.arguments[0].text))
  return started.size
}
