// Prints the counts of the app's budgets: `npm run measure`.
import { readdirSync, readFileSync, statSync } from 'node:fs'

import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild, phoneBundle } from './lib/build.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()
ensureWebBuild()
const ok = await runSideBySide([
  browserStep('browser', 'e2e/measure.config.ts'),
  phoneBundle('android'),
  phoneBundle('ios'),
])
if (!ok) process.exit(1)

const bundleSize = (platform) => {
  const folder = `dist/${platform}/_expo/static/js/${platform}`
  const script = readdirSync(folder).find((file) => file.endsWith('.hbc'))
  return Number((statSync(`${folder}/${script}`).size / 1e6).toFixed(2))
}
console.table({
  ...JSON.parse(readFileSync('dist/counts.json', 'utf8')),
  'Android bundle (MB)': bundleSize('android'),
  'iOS bundle (MB)': bundleSize('ios'),
})
