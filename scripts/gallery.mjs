// Every component in its states, in the browser, with hot reload: `npm run gallery`.
import { spawn } from 'node:child_process'

import { ensureInstalled } from './lib/install.mjs'

ensureInstalled()

const port = '4300'
console.log(`The components are at http://localhost:${port}`)
const server = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--port', port],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      ROUTES_ROOT: './gallery/routes',
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
    },
  },
)
process.on('SIGINT', () => undefined)
process.on('SIGTERM', () => server.kill('SIGTERM'))
server.on('close', (code) => process.exit(code ?? 0))
