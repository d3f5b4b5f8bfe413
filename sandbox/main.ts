import { parseArgs } from 'node:util'

import { startSandbox } from './index'
import { isWorldName, worlds } from './worlds'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    world: { type: 'string', default: 'town' },
  },
})
const port = Number(values.port)
const { world } = values

if (!isWorldName(world)) {
  const names = Object.entries(worlds).map(([name, { about }]) => `  ${name}: ${about}`)
  console.error([`There is no world "${world}". Choose one of these:`, ...names].join('\n'))
  process.exit(1)
}

startSandbox({
  port,
  world,
  onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
}).then(
  ({ url }) =>
    console.log(`The sandbox answers at ${url} with the world "${world}": ${worlds[world].about}
Sign in with 514 555 0123 or robin@example.org; the code appears here.
${url}/sandbox/sign-in-link gives a link that needs no code.
Stop with Ctrl+C.`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE'
    console.error(isTaken ? `Port ${port} is taken: choose another with --port.` : error)
    process.exitCode = 1
  },
)
