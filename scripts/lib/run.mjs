import { spawn } from 'node:child_process'

/**
 * Runs commands side by side. Each one's output is held back until it ends, so that they don't
 * mix. A command that succeeds says one line, and those that begin with "! ". Resolves to whether all
 * succeeded.
 */
export async function runSideBySide(steps) {
  const results = await Promise.all(steps.map(run))
  return results.every(Boolean)
}

function run({ name, command, args = [], env = {} }) {
  const started = Date.now()
  return new Promise((resolve) => {
    const child = spawn(command, args, {
      env: { ...process.env, FORCE_COLOR: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    })
    const output = []
    child.stdout.on('data', (chunk) => output.push(chunk))
    child.stderr.on('data', (chunk) => output.push(chunk))
    child.on('error', (error) => output.push(Buffer.from(`${error.message}\n`)))
    child.on('close', (code) => {
      const seconds = ((Date.now() - started) / 1000).toFixed(1)
      console.log(`${code === 0 ? '✓' : '✗'} ${name} (${seconds} s)`)
      const text = Buffer.concat(output).toString()
      process.stdout.write(code === 0 ? text.replace(/^(?!! ).*\n?/gm, '') : text)
      resolve(code === 0)
    })
  })
}

/** Runs a Node.js program in place of this one, which ends when and as that one does. */
export function handOver(args, env = {}) {
  const program = spawn(process.execPath, args, {
    stdio: 'inherit',
    env: { ...process.env, ...env },
  })
  // The terminal sends an interrupt to both; the program is the one that says goodbye.
  process.on('SIGINT', () => undefined)
  process.on('SIGTERM', () => program.kill('SIGTERM'))
  program.on('close', (code) => process.exit(code ?? 0))
}
