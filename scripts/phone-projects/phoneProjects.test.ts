import { execFileSync } from 'child_process'
import type { ExpoConfig } from 'expo/config'
import { compileModsAsync } from 'expo/config-plugins'
import { mkdtempSync, readFileSync, rmSync } from 'fs'
import { tmpdir } from 'os'
import path from 'path'

import buildSmsLibrary from './buildSmsLibrary'
import forgetOldLinks from './forgetOldLinks'
import giveGradleRoom from './giveGradleRoom'
import keepSettings from './keepSettings'
import translatePermissions from './translatePermissions'
import edition from '../../editions'

const folder = mkdtempSync(path.join(tmpdir(), 'phone-projects-'))
const inFolder = (file: string) => path.join(folder, file)
const address = "https://it's $HOME"

/** The settings that a build finds which was started in the environment of another edition. */
const readSettings = (command: string, args: string[]) =>
  JSON.parse(
    execFileSync(command, args, {
      encoding: 'utf8',
      env: { ...process.env, EDITION: 'another', SOME_ADDRESS: 'another', NOT_SET: 'another' },
    }),
  )
const print = 'console.log(JSON.stringify(process.env))'

beforeAll(async () => {
  process.env.SOME_ADDRESS = address
  edition.setting('SOME_ADDRESS')
  edition.setting('NOT_SET')
  const template = path.join(path.dirname(require.resolve('expo/package.json')), 'template.tgz')
  execFileSync('tar', ['-xzf', template, '-C', folder, '--strip-components=1'])
  let config: ExpoConfig = { name: 'App', slug: 'app', android: { package: 'com.helloworld' } }
  const changes = [
    buildSmsLibrary,
    forgetOldLinks,
    giveGradleRoom,
    keepSettings,
    translatePermissions,
  ]
  for (const change of changes) config = change(config)
  await compileModsAsync(config, { projectRoot: folder, platforms: ['android', 'ios'] })
})
afterAll(() => rmSync(folder, { recursive: true }))

test('both phones are built with the edition and the settings with which their projects were written', () => {
  const expected = { EDITION: edition.settings.EDITION, SOME_ADDRESS: address, NOT_SET: '' }
  const gradle = ['--require', inFolder('android/edition.js'), '-e', print]
  expect(readSettings('node', gradle)).toMatchObject(expected)
  const xcode = ['-c', `. '${inFolder('ios/.xcode.env')}'; node -e '${print}'`]
  expect(readSettings('bash', xcode)).toMatchObject(expected)
})

test('Android’s old link is forgotten before any library reads it', () => {
  const activity = inFolder('android/app/src/main/java/com/helloworld/MainActivity.kt')
  expect(readFileSync(activity, 'utf8')).toMatch(/savedInstanceState != null[^}]+super\.onCreate/)
})

test('Gradle has room for a release, and builds every library for the same Android', () => {
  const memory = readFileSync(inFolder('android/gradle.properties'), 'utf8').match(
    /^.*jvmargs.*$/gm,
  )
  expect(memory).toEqual([expect.stringContaining('-Xmx4096m')])
  // Only that plugin says which Android that is.
  expect(readFileSync(inFolder('android/build.gradle'), 'utf8')).toMatch(
    /plugin: "expo-root-project"[^]+OtpVerify_compileSdkVersion = ext.compileSdkVersion/,
  )
})

test('iPhones say in the rider’s language why they ask', () => {
  const german = readFileSync(
    inFolder('ios/HelloWorld/Supporting/de.lproj/InfoPlist.strings'),
    'utf8',
  )
  expect(german).toMatch(/NSCameraUsageDescription = "Die Kamera/)
})
