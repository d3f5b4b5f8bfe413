const { existsSync } = require('fs')
const path = require('path')

const { findAddressFault } = require('./addresses')

const refuse = (message) => {
  throw Object.assign(new Error(message), { code: 'WRONG_EDITION' })
}

const name = process.env.EDITION || 'ferrow'
const file = path.join(__dirname, name, 'edition.js')
if (!/^[\w-]+$/.test(name) || !existsSync(file)) {
  refuse(`There is no edition "${name}": editions/${name}/edition.js is missing.`)
}

const missing = new Map()
/** What the edition is built from, as environment variables. */
const settings = { EDITION: name }

/**
 * A build setting: the environment variable of that name; empty counts as not set. Who builds is told
 * of one that isn't set, and what happens `without` it.
 */
const setting = (key, without) => {
  const value = process.env[key] || undefined
  settings[key] = value ?? ''
  const fault = value && findAddressFault(key, value)
  if (fault) refuse(fault)
  if (!value && without) missing.set(key, without)
  return value
}

const edition = require(file)(setting)

/** The edition named by the environment variable EDITION. */
module.exports = {
  ...edition,
  configuration: {
    EDITION_VERSION: edition.version,
    // A setting that isn't made is a missing key, not one without a value.
    ...Object.fromEntries(
      Object.entries(edition.configuration).filter(([, value]) => value !== undefined),
    ),
  },
  setting,
  settings,
  folder: `./editions/${name}`,

  /** Says it once for a command, whose processes all read the edition. Some of them answer on stdout. */
  tellMissingSettings(remark = '') {
    if (!missing.size || process.env.MISSING_SETTINGS_TOLD) return
    process.env.MISSING_SETTINGS_TOLD = '1'
    const width = Math.max(...[...missing.keys()].map(({ length }) => length))
    const lines = [...missing].map(([key, without]) => `  ${key.padEnd(width)}  ${without}`)
    process.stderr.write([`Not set for the edition "${name}"${remark}:`, ...lines, '\n'].join('\n'))
  },
}
