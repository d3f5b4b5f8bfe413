// The sandbox, and the app in the browser with hot reload.
import { ensureInstalled } from './lib/install.mjs'
import { handOver } from './lib/run.mjs'

ensureInstalled()
handOver(['--import', 'tsx', 'scripts/lib/dev.ts'])
