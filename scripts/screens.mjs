// Takes a picture of every screen: `npm run screens`, then open screens/index.html. In another
// language: `npm run screens -- de`.
import { browserStep } from './lib/browserStep.mjs'
import { ensureWebBuild } from './lib/build.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()
const pictures = browserStep('screens', 'e2e/screens.config.ts')
pictures.env.SCREENS_LANGUAGE = process.argv[2] ?? ''
ensureWebBuild()
const ok = await runSideBySide([pictures])
if (ok) console.log('Open screens/index.html to see them all.')
process.exit(ok ? 0 : 1)
