import { createRequire } from 'node:module'

import { fail } from './install.mjs'

function load() {
  try {
    return createRequire(import.meta.url)('../../editions')
  } catch (error) {
    if (error.code === 'WRONG_EDITION') fail(error.message)
    throw error
  }
}

/** The edition named by the environment variable EDITION. */
export const edition = load()
