// Runs the app in the browser against the sandbox: `npm start -- --port 4100 --world NAME`.
import { ensureWebBuild, webFolder } from './lib/build.mjs'
import { edition } from './lib/edition.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { handOver } from './lib/run.mjs'

ensureInstalled()
edition.tellMissingSettings('. Here the sandbox stands in for most of them')
ensureWebBuild()
handOver(['--import', 'tsx', 'sandbox/main.ts', '--app', webFolder, ...process.argv.slice(2)], {
  EDITION_CONFIGURATION: JSON.stringify(edition.configuration),
})
