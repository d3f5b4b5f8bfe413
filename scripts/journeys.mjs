// Runs the journeys through the browser app: all of them, or `npm run journeys -- "a ticket"` those
// with these words in their name.
import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild } from './lib/build.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()
const journeys = browserStep('journeys', 'e2e/playwright.config.ts', process.argv[2])
ensureWebBuild()
process.exit((await runSideBySide([journeys])) ? 0 : 1)
