// Prints the counts of the app's budgets: `npm run measure`.
import { readdirSync, readFileSync, statSync } from 'node:fs'

import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild, phoneBundle, readableBundle } from './lib/build.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'
import { countStartModules } from './lib/startModules.mjs'

ensureInstalled()
ensureWebBuild()
const ok = await runSideBySide([
  browserStep('browser', 'e2e/measure.config.ts'),
  phoneBundle('android'),
  phoneBundle('ios'),
])
// With what the first build has compiled, this one takes seconds.
if (!ok || !(await runSideBySide([readableBundle('android')]))) process.exit(1)

const findBundle = (folder, platform) => {
  const scripts = `${folder}/_expo/static/js/${platform}`
  return `${scripts}/${readdirSync(scripts).find((file) => /\.(hbc|js)$/.test(file))}`
}
const bundleSize = (platform) =>
  Number((statSync(findBundle(`dist/${platform}`, platform)).size / 1e6).toFixed(2))
console.table({
  ...JSON.parse(readFileSync('dist/counts.json', 'utf8')),
  'Android bundle (MB)': bundleSize('android'),
  'iOS bundle (MB)': bundleSize('ios'),
  'Modules that a phone runs at once': countStartModules(
    findBundle('dist/readable/android', 'android'),
  ),
})
