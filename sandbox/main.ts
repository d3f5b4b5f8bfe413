/*
 * Starts the sandbox from the command line. The options are read and checked one after another,
 * then the server listens, and on success the address, the world and the sign-in help are printed.
 * Wrong input and a port that can't be had end in `stop`, with a short message and exit code 1.
 */
import { parseArgs } from 'node:util'

import { startSandbox } from './index'
import { appPage } from './page/appPage'
import { sandboxSettings } from './page/sandboxSettings'
import { signInHelp } from './signInHelp'
import { isWorldName, worlds } from './worlds'

/**
 * The return type `never` matters to the compiler too: after the check of the world's name below,
 * `world` counts as a known name.
 */
function stop(...lines: string[]): never {
  console.error(lines.join('\n'))
  process.exit(1)
}

function readOptions() {
  try {
    return parseArgs({
      options: {
        port: { type: 'string', default: '4000' },
        world: { type: 'string', default: 'town' },
        /** Folder of the built browser app, to serve it as well. */
        app: { type: 'string' },
      },
    }).values
  } catch (error) {
    return stop((error as Error).message)
  }
}

const { world, app, ...options } = readOptions()
const port = Number(options.port)
const url = `http://localhost:${port}`

// Port 0 is refused as well: the system would pick a free port, while `url` is built beforehand
// and would still say 0.
if (!Number.isInteger(port) || port < 1 || port > 65535) {
  stop(`"${options.port}" is no port: choose a number from 1 to 65535.`)
}
if (!isWorldName(world)) {
  const names = Object.entries(worlds).map(([name, { about }]) => `  ${name}: ${about}`)
  stop(`There is no world "${world}". Choose one of these:`, ...names)
}

/** The edition's own configuration; whatever it sets comes before the sandbox's settings. */
const edition = JSON.parse(process.env.EDITION_CONFIGURATION ?? '{}')

startSandbox({
  port,
  world,
  page: app ? appPage(app, () => ({ ...sandboxSettings(url), ...edition })) : undefined,
  onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
}).then(
  (sandbox) => {
    // Listens once, so a second Ctrl+C ends the process at once if closing takes too long.
    process.once('SIGINT', () => void sandbox.close().then(() => process.exit(0)))
    console.log(`
  ${app ? 'The app' : 'The sandbox'}: ${url}  (world "${world}": ${worlds[world].about})${signInHelp(url)}
  Stop:     Ctrl+C
`)
  },
  (error: NodeJS.ErrnoException) => {
    const reason = { EADDRINUSE: 'taken', EACCES: 'reserved' }[error.code ?? '']
    if (reason) stop(`Port ${port} is ${reason}: choose another with --port.`)
    throw error
  },
)
