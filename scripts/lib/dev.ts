import { spawn } from 'node:child_process'

import { handOver } from './run.mjs'
import { sandboxSettings } from '../../sandbox/page/sandboxSettings'

const port = 4000
const appPort = 8081

// Starts anew whenever one of its files changes. Who has signed in stays so.
const sandbox = spawn(
  process.execPath,
  [
    ...['--watch', '--watch-preserve-output', '--import', 'tsx'],
    ...['scripts/lib/devSandbox.ts', String(port), `http://localhost:${appPort}`],
  ],
  { stdio: 'inherit' },
)
process.on('exit', () => sandbox.kill())

const { eas, ...settings } = sandboxSettings(`http://localhost:${port}`)
handOver(['node_modules/expo/bin/cli', 'start', '--web', '--port', String(appPort)], {
  ...Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, String(value)])),
  UPDATE_PROJECT_ID: eas.projectId,
})
