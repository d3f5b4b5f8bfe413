// Cuts the time-zone rules that the app needs out of the date library's, which reach back to 1800:
// `npm run zones`, after each update of the library.
import { writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'

const require = createRequire(import.meta.url)
const { version, zones, links } = require('moment-timezone/data/packed/latest.json')
const { tz } = require('moment-timezone/moment-timezone-utils')

const main = new Map(zones.map(tz.unpack).map((zone) => [zone.name, zone]))
const others = links.map((link) => {
  const [name, otherName] = link.split('|')
  return { ...main.get(name), name: otherName, population: 0 }
})
const rules = { version, links: [], zones: [...main.values(), ...others] }
const lastYear = 2037

/** Zones that agree in all these years share their rules, and the others are links to the first. */
function write(name, firstYear) {
  const { zones, links } = tz.filterLinkPack(rules, firstYear, lastYear)
  const text = JSON.stringify({ version, zones, links }, null, 2)
  writeFileSync(`packages/time/src/zones/${name}.json`, `${text}\n`)
}
write('recent', parseInt(version, 10) - 5)
write('history', 1970)
