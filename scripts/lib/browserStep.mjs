import { ensureChromium } from './chromium.mjs'

/** A step that drives the built app in Chromium, for all tests or those with these words in their name. */
export function browserStep(name, config, words) {
  const chromium = ensureChromium()
  const only = words ? ['--grep', words.replace(/[^\w\s]/g, '\\$&')] : []
  return {
    name,
    command: process.execPath,
    args: ['node_modules/@playwright/test/cli.js', 'test', '--config', config, ...only],
    env: chromium ? { CHROMIUM_PATH: chromium } : {},
  }
}
