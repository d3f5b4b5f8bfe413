// Everything that a change must pass, on a machine that has only Node.js and npm: the checks, the
// browser app with its journeys, and the bundles of both phones.
import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild, phoneBundle } from './lib/build.mjs'
import { checkSteps } from './lib/checkSteps.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()

const journeys = browserStep('browser journeys', 'e2e/playwright.config.ts')
const bundleContents = {
  name: 'bundle contents',
  command: process.execPath,
  args: ['scripts/bundle-contents.mjs'],
}
ensureWebBuild()

// Two rounds, so that the journeys share the machine with one bundler only.
const checksPass = await runSideBySide([...checkSteps, phoneBundle('android')])
const journeysPass = await runSideBySide([phoneBundle('ios'), journeys])
const bundlesPass = await runSideBySide([bundleContents])

const allPass = checksPass && journeysPass && bundlesPass
console.log(allPass ? 'Everything passes.' : 'Something failed: see above.')
process.exit(allPass ? 0 : 1)
