/*
 * Makes one test for each entry of `screens`, which opens it, waits until it is still and writes
 * its picture. A last test writes a page that shows the pictures, from the list alone, so it
 * doesn't matter which runs first.
 */
import type { Page } from '@playwright/test'
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'

import { test } from '../test'
import { screens } from './screens'

const folder = path.resolve(__dirname, '../../screens')
/**
 * Each run of other characters becomes one hyphen: "Party of a trip (1 Rider)" gives
 * `party-of-a-trip-1-rider-.png`. Names that differ only there would share a file.
 */
const fileOf = (name: string) => `${name.toLowerCase().replaceAll(/\W+/g, '-')}.png`

/** The picture once nothing moves any more: a map is drawn for a while after its answers are there. */
async function takeSettledPicture(page: Page) {
  let picture = await page.screenshot()
  // A countdown never comes to rest.
  for (let tries = 0; tries < 8; tries += 1) {
    await page.waitForTimeout(700)
    const before = picture
    picture = await page.screenshot()
    // Compares byte by byte. After eight rounds, at least 5.6 seconds, the newest picture is taken
    // as it is.
    if (picture.equals(before)) break
  }
  return picture
}

for (const screen of screens) {
  test(screen.name, async ({ app, page, locale }) => {
    test.skip(!!screen.goOn && !locale?.startsWith('en'), 'English words lead on to it')
    await app.openScreen(screen)
    const picture = await takeSettledPicture(page)
    mkdirSync(folder, { recursive: true })
    writeFileSync(path.join(folder, fileOf(screen.name)), picture)
  })
}

test('the page that shows them all', () => {
  const figures = screens.map(
    ({ name, path: address, world }) =>
      `<figure><img src="${fileOf(name)}"><figcaption><b>${name}</b><br>${address} in “${world}”</figcaption></figure>`,
  )
  mkdirSync(folder, { recursive: true })
  writeFileSync(
    path.join(folder, 'index.html'),
    `<!doctype html><meta charset="utf-8"><title>Screens</title>
<style>body{display:flex;flex-wrap:wrap;gap:24px;padding:24px;font:14px system-ui;background:#e1e4ef}figure{margin:0;width:390px;overflow-wrap:anywhere}img{display:block;width:100%;border-radius:12px;margin-bottom:8px}</style>
${figures.join('\n')}`,
  )
})
