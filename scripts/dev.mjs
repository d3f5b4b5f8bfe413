// The sandbox, and the app in the browser with hot reload.
import { ensureInstalled } from './lib/install.mjs'

ensureInstalled()
const { spawn } = await import('node:child_process')
const dev = spawn(process.execPath, ['--import', 'tsx', 'scripts/lib/dev.ts'], { stdio: 'inherit' })
process.on('SIGINT', () => undefined)
dev.on('close', (code) => process.exit(code ?? 0))
