const { existsSync } = require('fs')
const path = require('path')

const name = process.env.EDITION || 'ferrow'
const file = path.join(__dirname, name, 'edition.js')
if (!/^[\w-]+$/.test(name) || !existsSync(file)) {
  const message = `There is no edition "${name}": editions/${name}/edition.js is missing.`
  throw Object.assign(new Error(message), { code: 'NO_EDITION' })
}

/** A build setting: the environment variable of that name; empty counts as not set. */
const setting = (key) => process.env[key] || undefined

const edition = require(file)(setting)

/** The edition named by the environment variable EDITION. */
module.exports = {
  ...edition,
  // A setting that isn't made is a missing key, not one without a value.
  configuration: Object.fromEntries(
    Object.entries(edition.configuration).filter(([, value]) => value !== undefined),
  ),
  setting,
  folder: `./editions/${name}`,
}
