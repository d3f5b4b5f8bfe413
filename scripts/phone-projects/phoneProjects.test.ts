import { execFileSync } from 'child_process'
import { compileModsAsync } from 'expo/config-plugins'
import { mkdtempSync, readFileSync, rmSync } from 'fs'
import { tmpdir } from 'os'
import path from 'path'

import forgetOldLinks from './forgetOldLinks'

const folder = mkdtempSync(path.join(tmpdir(), 'phone-projects-'))
const inFolder = (file: string) => path.join(folder, file)
beforeAll(async () => {
  const template = path.join(path.dirname(require.resolve('expo/package.json')), 'template.tgz')
  execFileSync('tar', ['-xzf', template, '-C', folder, '--strip-components=1'])
  const config = { name: 'App', slug: 'app', android: { package: 'com.helloworld' } }
  await compileModsAsync(forgetOldLinks(config), {
    projectRoot: folder,
    platforms: ['android'],
  })
})
afterAll(() => rmSync(folder, { recursive: true }))

test('Android’s old link is forgotten before any library reads it', () => {
  const activity = inFolder('android/app/src/main/java/com/helloworld/MainActivity.kt')
  expect(readFileSync(activity, 'utf8')).toMatch(/savedInstanceState != null[^}]+super\.onCreate/)
})
