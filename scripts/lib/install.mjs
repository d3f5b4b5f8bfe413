import { spawnSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'

const readPackages = (file) =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : undefined

/** Whether node_modules holds what the lock file names, whoever installed it. */
function isInstalled() {
  const wanted = readPackages('package-lock.json')
  const present = readPackages('node_modules/.package-lock.json')
  if (!wanted || !present) return false
  return Object.entries(wanted).every(
    ([path, entry]) =>
      path === '' ||
      entry.optional ||
      !path.startsWith('node_modules/') ||
      present[path]?.version === entry.version,
  )
}

/** Installs what is missing; says in one line what to do when that fails. */
export function ensureInstalled() {
  const [major, minor, patch] = process.versions.node.split('.').map(Number)
  if (major * 1e6 + minor * 1e3 + patch < 20_019_004) {
    fail(`Node.js 20.19.4 or newer is needed; this is ${process.version}.`)
  }
  if (isInstalled()) return
  console.log('Installing packages, which takes about a minute …')
  const npm = (...args) =>
    spawnSync('npm', args, { encoding: 'utf8', shell: process.platform === 'win32' }).status === 0
  if (!npm('ci') && !npm('install')) {
    fail('Installing the packages failed: check the network, then run "npm install" to see why.')
  }
}

export function fail(message) {
  console.error(message)
  process.exit(1)
}
