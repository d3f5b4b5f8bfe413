import { spawn } from 'node:child_process'

import { startSandbox } from '../../sandbox'
import { sandboxSettings } from '../../sandbox/page/sandboxSettings'

const port = 4000

async function main() {
  const { url } = await startSandbox({
    port,
    onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
  })
  const { eas, ...settings } = sandboxSettings(url)
  const app = spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web'], {
    stdio: 'inherit',
    env: {
      ...process.env,
      ...Object.fromEntries(Object.entries(settings).map(([key, value]) => [key, String(value)])),
      UPDATE_PROJECT_ID: eas.projectId,
    },
  })
  app.on('close', (code) => process.exit(code ?? 0))
}

main().catch((error: NodeJS.ErrnoException) => {
  const isTaken = error.code === 'EADDRINUSE'
  console.error(isTaken ? `Port ${port} is taken: another sandbox may be running.` : error)
  process.exit(1)
})
