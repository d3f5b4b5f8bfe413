// Takes a picture of every screen: `npm run screens`, then open screens/index.html. Of some only:
// `npm run screens -- "My trips"`. In another language: `npm run screens -- --language de`.
import { parseArgs } from 'node:util'

import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild } from './lib/build.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()
const { values, positionals } = parseArgs({
  options: { language: { type: 'string', default: '' } },
  allowPositionals: true,
})
const pictures = browserStep('screens', 'e2e/screens.config.ts', positionals[0])
pictures.env.SCREENS_LANGUAGE = values.language
ensureWebBuild()
const ok = await runSideBySide([pictures])
if (ok) {
  console.log(positionals[0] ? 'Look in screens/.' : 'Open screens/index.html to see them all.')
}
process.exit(ok ? 0 : 1)
