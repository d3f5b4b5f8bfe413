import { startSandbox } from '../../sandbox'
import { signInHelp } from '../../sandbox/signInHelp'

const [port, appAddress] = process.argv.slice(2)

startSandbox({
  port: Number(port),
  // Its links lead to itself, and the app is next door.
  page: (path, query) => Response.redirect(`${appAddress}${path}${query}`),
  onMessage: ({ to, text }) => console.log(`To ${to}: ${text}`),
}).then(
  ({ url }) => console.log(`${signInHelp(url)}\n`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE'
    console.error(isTaken ? `Port ${port} is taken: another sandbox may be running.` : error)
    process.exit(1)
  },
)
