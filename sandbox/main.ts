import { parseArgs } from 'node:util'

import { startSandbox } from './index'
import { appPage } from './page/appPage'
import { sandboxSettings } from './page/sandboxSettings'
import { isWorldName, worlds } from './worlds'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4000' },
    world: { type: 'string', default: 'town' },
    /** Folder of the built browser app, to serve it as well. */
    app: { type: 'string' },
  },
})
const { world, app } = values
const port = Number(values.port)
const url = `http://localhost:${port}`

if (!isWorldName(world)) {
  const names = Object.entries(worlds).map(([name, { about }]) => `  ${name}: ${about}`)
  console.error([`There is no world "${world}". Choose one of these:`, ...names].join('\n'))
  process.exit(1)
}

/** The edition's own configuration; whatever it sets comes before the sandbox's settings. */
const edition = JSON.parse(process.env.EDITION_CONFIGURATION ?? '{}')
const page = app && appPage(app, () => ({ ...sandboxSettings(url), ...edition }))

startSandbox({
  port,
  world,
  page: page || undefined,
  onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
}).then(
  (sandbox) => {
    process.once('SIGINT', () => void sandbox.close().then(() => process.exit(0)))
    console.log(`
  ${app ? 'The app' : 'The sandbox'}: ${url}  (world "${world}": ${worlds[world].about})
  Sign in:  514 555 0123 or robin@example.org; the code appears here
            ${url}/sandbox/sign-in-link gives a link that needs no code
  Stop:     Ctrl+C
`)
  },
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE'
    console.error(isTaken ? `Port ${port} is taken: choose another with --port.` : error)
    process.exit(1)
  },
)
