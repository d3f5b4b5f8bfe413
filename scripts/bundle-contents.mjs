// The descriptions of the platform's services and its tables of permissions are for tests and
// servers. One import too many brings them into the app, where nobody would notice the weight.
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import path from 'node:path'

const unwanted = {
  'POST-oauth-token': "the descriptions of the platform's services",
  POST_ANY_HALVANE_SIMULATION: 'the tables of permissions',
}

const bundles = ['web', 'android', 'ios']
  .map((platform) => `dist/${platform}/_expo/static/js/${platform}`)
  .filter(existsSync)
  .flatMap((folder) => readdirSync(folder).map((file) => path.join(folder, file)))
  .filter((file) => /\.(js|hbc)$/.test(file))

const found = bundles.flatMap((file) => {
  const content = readFileSync(file)
  return Object.entries(unwanted).flatMap(([text, what]) =>
    content.includes(text) ? `${file} holds ${what} (${text})` : [],
  )
})

// What the page itself loads is there before the app starts; the rest comes when it is needed.
const page = 'dist/web/index.html'
const startScripts = existsSync(page)
  ? [...readFileSync(page, 'utf8').matchAll(/<script src="([^"]+)"/g)].map(([, src]) => src)
  : []
const comesLater = {
  shouldUseNativeValidation: 'the forms',
  NOT_A_NUMBER: 'the numbering plans of all countries',
}
for (const script of startScripts) {
  const content = readFileSync(path.join('dist/web', script))
  for (const [text, what] of Object.entries(comesLater)) {
    if (content.includes(text)) {
      found.push(`${script} holds ${what}: the browser's start has got what comes later`)
    }
  }
}

if (bundles.length === 0) found.push('There are no bundles to look into')
found.forEach((line) => console.error(line))
process.exit(found.length === 0 ? 0 : 1)
