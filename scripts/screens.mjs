// Takes a picture of every screen: `npm run screens`, then open screens/index.html.
import { ensureInstalled } from './lib/install.mjs'

ensureInstalled()

const { ensureWebBuild } = await import('./lib/build.mjs')
const { runBrowserTests } = await import('./lib/browserTests.mjs')

ensureWebBuild()
const ok = await runBrowserTests('screens', 'e2e/screens.config.ts')
if (ok) console.log('Open screens/index.html to see them all.')
process.exit(ok ? 0 : 1)
