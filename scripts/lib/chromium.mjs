import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import path from 'node:path'

import { fail } from './install.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const isExecutable = (file) => {
  try {
    accessSync(file, constants.X_OK)
    return true
  } catch {
    return false
  }
}

const onPath = () =>
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => names.map((name) => path.join(folder, name)))
    .find(isExecutable)

const succeeds = (command, ...args) =>
  spawnSync(command, args, {
    stdio: 'ignore',
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  }).status === 0

/**
 * The Chromium that the browser journeys drive: the one that CHROMIUM_PATH names, one on the PATH,
 * or one installed here. Undefined stands for the browser test tool's own download.
 */
export function ensureChromium() {
  if (process.env.CHROMIUM_PATH) {
    if (isExecutable(process.env.CHROMIUM_PATH)) return process.env.CHROMIUM_PATH
    fail(`CHROMIUM_PATH names no program: ${process.env.CHROMIUM_PATH}`)
  }
  const found = onPath()
  if (found) return found

  console.log('Installing Chromium for the browser journeys …')
  if (process.getuid?.() === 0 && succeeds('apt-get', 'update')) {
    if (succeeds('apt-get', 'install', '-y', 'chromium')) return onPath()
  }
  if (succeeds(process.execPath, 'node_modules/@playwright/test/cli.js', 'install', 'chromium'))
    return
  fail('No Chromium was found or could be installed: install one and set CHROMIUM_PATH to it.')
}
