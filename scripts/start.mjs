// Runs the app in the browser against the sandbox: `npm start -- --port 4100 --world NAME`.
import { spawn } from 'node:child_process'
import { createRequire } from 'node:module'

import { ensureInstalled } from './lib/install.mjs'

ensureInstalled()

const { ensureWebBuild, webFolder } = await import('./lib/build.mjs')
ensureWebBuild()

const { configuration } = createRequire(import.meta.url)('../editions')

const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'sandbox/main.ts', '--app', webFolder, ...process.argv.slice(2)],
  {
    stdio: 'inherit',
    env: { ...process.env, EDITION_CONFIGURATION: JSON.stringify(configuration) },
  },
)
// The terminal sends an interrupt to both; the server is the one that says goodbye.
process.on('SIGINT', () => undefined)
process.on('SIGTERM', () => server.kill('SIGTERM'))
server.on('close', (code) => process.exit(code ?? 0))
