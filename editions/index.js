const { existsSync } = require('fs')
const path = require('path')

const name = process.env.EDITION || 'ferrow'
const file = path.join(__dirname, name, 'edition.js')
if (!/^[\w-]+$/.test(name) || !existsSync(file)) {
  throw new Error(`There is no edition "${name}": editions/${name}/edition.js is missing.`)
}

/** A build setting: the environment variable of that name; empty counts as not set. */
const setting = (key) => process.env[key] || undefined

/** The edition named by the environment variable EDITION. */
module.exports = { ...require(file)(setting), setting, folder: `./editions/${name}` }
