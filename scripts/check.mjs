// The fast loop: types once per platform, lint with the import directions, formatting, unit tests.
// `npm run check types` runs only the steps whose name holds "types".
import { runSideBySide } from './lib/run.mjs'

const node = process.execPath
const tsc = 'node_modules/typescript-native/bin/tsc'

const steps = [
  { name: 'types, Android', command: node, args: [tsc, '-p', 'tsconfig.json'] },
  { name: 'types, iOS', command: node, args: [tsc, '-p', 'tsconfig.ios.json'] },
  { name: 'types, browser', command: node, args: [tsc, '-p', 'tsconfig.web.json'] },
  { name: 'lint', command: 'npm', args: ['run', '--silent', 'lint'] },
  { name: 'cycles between packages', command: node, args: ['scripts/package-cycles.mjs'] },
  { name: 'formatting', command: 'npx', args: ['prettier', '--check', '--log-level', 'warn', '.'] },
  { name: 'unit tests', command: 'npx', args: ['jest'] },
]

const wanted = process.argv[2] ?? ''
const ok = await runSideBySide(steps.filter(({ name }) => name.includes(wanted)))
process.exit(ok ? 0 : 1)
