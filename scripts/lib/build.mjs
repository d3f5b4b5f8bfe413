import { spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import path from 'node:path'

import { edition } from './edition.mjs'
import { fail } from './install.mjs'

export const webFolder = path.resolve('dist/web')

const sources = [
  'app.config.js',
  'assets',
  'babel.config.js',
  'design-system',
  'editions',
  'index.ts',
  'metro.config.js',
  'package-lock.json',
  'packages',
  'public',
  'routes',
  'src',
]

/** A text that changes with anything the build is made from. */
function buildStamp() {
  const hash = createHash('sha256').update(edition.folder)
  const add = (file) => {
    if (!existsSync(file)) return
    if (statSync(file).isDirectory()) {
      for (const name of readdirSync(file).sort()) add(path.join(file, name))
    } else if (!/\.test\.tsx?$/.test(file)) {
      hash.update(file).update(readFileSync(file))
    }
  }
  sources.forEach(add)
  return hash.digest('hex')
}

const exportArguments = (platform, folder) => [
  'node_modules/expo/bin/cli',
  'export',
  '--platform',
  platform,
  '--output-dir',
  folder,
]

const exportEnvironment = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }

/**
 * A step that builds the script bundle of a phone, as a release does: with its source map beside it
 * instead of the places inside.
 */
export const phoneBundle = (platform) => ({
  name: `${platform} bundle`,
  command: process.execPath,
  args: [...exportArguments(platform, `dist/${platform}`), '--source-maps'],
  env: exportEnvironment,
})

/** The same as text that can be read, for whoever counts what is in it. */
export const readableBundle = (platform) => ({
  name: `${platform} bundle, readable`,
  command: process.execPath,
  args: [...exportArguments(platform, `dist/readable/${platform}`), '--no-bytecode', '--no-minify'],
  env: exportEnvironment,
})

/** Builds the browser app unless the last build is of just these sources. */
export function ensureWebBuild() {
  const stamp = buildStamp()
  const stampFile = path.join(webFolder, '.stamp')
  if (existsSync(stampFile) && readFileSync(stampFile, 'utf8') === stamp) return
  console.log('Building the browser app …')
  const build = spawnSync(process.execPath, exportArguments('web', webFolder), {
    encoding: 'utf8',
    env: { ...process.env, ...exportEnvironment },
  })
  if (build.status !== 0) {
    fail(`${build.stdout}\n${build.stderr}\nThe browser app could not be built: see above.`)
  }
  writeFileSync(stampFile, stamp)
}
