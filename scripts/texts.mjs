// Names the English texts that are new or read differently since the last translation. Whoever has
// brought the other languages up to date notes that with `npm run texts -- --done`.
import { copyFileSync, readFileSync } from 'node:fs'

const current = 'src/locales/en.json'
const translated = 'src/locales/translated/en.json'

const read = (file) => flatten(JSON.parse(readFileSync(file, 'utf8')))

const flatten = (node, path = '') =>
  Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : flatten(value, `${path}${name}.`),
  )

if (process.argv.includes('--done')) {
  copyFileSync(current, translated)
  console.log('Noted: every language has these texts.')
} else {
  const before = new Map(read(translated))
  const now = read(current)
  const changed = now.filter(([key, text]) => before.get(key) !== text)
  const gone = [...before.keys()].filter((key) => !now.some(([present]) => present === key))
  for (const [key, text] of changed)
    console.log(`${before.has(key) ? 'changed' : 'new'}  ${key}: ${text}`)
  for (const key of gone) console.log(`gone  ${key}`)
  if (!changed.length && !gone.length) console.log('Every text is translated as it reads now.')
}
