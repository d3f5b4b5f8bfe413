import { moment } from './moment'
import { links, zones } from './zones/history.json'

/*
 * The zone rules since 1970, for old trips and payments. They take the place of those that the app
 * starts with, also under a zone's other names: the library keeps what it has once read for a name.
 */
const rulesOf = new Map(zones.map((rules) => [rules.slice(0, rules.indexOf('|')), rules]))
const underOtherNames = links.map((link) => {
  const [name, otherName] = link.split('|') as [string, string]
  return rulesOf.get(name)!.replace(name, otherName)
})
moment.tz.add([...zones, ...underOtherNames])
