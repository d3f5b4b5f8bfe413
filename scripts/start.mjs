// Runs the app in the browser against the sandbox: `npm start -- --port 4100 --world NAME`.
import { spawn } from 'node:child_process'

import { ensureInstalled } from './lib/install.mjs'

ensureInstalled()

const { ensureWebBuild } = await import('./lib/build.mjs')
ensureWebBuild()

const server = spawn(
  process.execPath,
  ['--import', 'tsx', 'scripts/serve.ts', ...process.argv.slice(2)],
  { stdio: 'inherit' },
)
// The terminal sends an interrupt to both; the server is the one that says goodbye.
process.on('SIGINT', () => undefined)
process.on('SIGTERM', () => server.kill('SIGTERM'))
server.on('close', (code) => process.exit(code ?? 0))
