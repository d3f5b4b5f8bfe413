// Every component in its states, in the browser, with hot reload: `npm run gallery`.
import { ensureInstalled } from './lib/install.mjs'
import { handOver } from './lib/run.mjs'

ensureInstalled()

const port = '4300'
console.log(`The components are at http://localhost:${port}`)
handOver(['node_modules/expo/bin/cli', 'start', '--web', '--port', port], {
  ROUTES_ROOT: './gallery/routes',
  // One of its trips is carried out by this firm.
  UBER_DOMAIN: 'rides.example',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
})
