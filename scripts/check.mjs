// The fast loop: types once per platform, lint with the import directions, formatting, unit tests.
// `npm run check types` runs only the steps whose name holds "types".
import { checkSteps } from './lib/checkSteps.mjs'
import { ensureInstalled } from './lib/install.mjs'
import { runSideBySide } from './lib/run.mjs'

ensureInstalled()
const wanted = process.argv[2] ?? ''
const ok = await runSideBySide(checkSteps.filter(({ name }) => name.includes(wanted)))
process.exit(ok ? 0 : 1)
