import { handOver } from './run.mjs'
import { startSandbox } from '../../sandbox'
import { sandboxSettings } from '../../sandbox/page/sandboxSettings'
import { signInHelp } from '../../sandbox/signInHelp'

const port = 4000
const appPort = 8081

async function main() {
  const { url } = await startSandbox({
    port,
    // Its links lead to itself, and the app is next door.
    page: (path, query) => Response.redirect(`http://localhost:${appPort}${path}${query}`),
    onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
  })
  console.log(`${signInHelp(url)}\n`)
  const { eas, ...settings } = sandboxSettings(url)
  handOver(['node_modules/expo/bin/cli', 'start', '--web', '--port', String(appPort)], {
    ...Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, String(value)])),
    UPDATE_PROJECT_ID: eas.projectId,
  })
}

main().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE'
  console.error(isTaken ? `Port ${port} is taken: another sandbox may be running.` : error)
  process.exit(1)
})
