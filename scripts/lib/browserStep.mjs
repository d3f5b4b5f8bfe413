import { ensureChromium } from './chromium.mjs'

/** A step that drives the built app in Chromium. */
export function browserStep(name, config) {
  const chromium = ensureChromium()
  return {
    name,
    command: process.execPath,
    args: ['node_modules/@playwright/test/cli.js', 'test', '--config', config],
    env: chromium ? { CHROMIUM_PATH: chromium } : {},
  }
}
