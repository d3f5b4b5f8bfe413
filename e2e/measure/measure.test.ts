import { readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

import { expect, test } from '../test'
import { followAnswers } from './dependentAnswers'
import { countReactWork } from './reactWork'

const builtApp = path.resolve(__dirname, '../../dist/web')
const idleMinutes = 10

test('counts of a signed-in start, a tap, a drag and an idle app', async ({ app, page }) => {
  await app.openSignedIn()
  await expect(page).toHaveURL(/\/$/)
  await page.waitForLoadState('networkidle')

  const scripts = new Set<string>()
  page.on('request', (request) => {
    const { protocol, pathname } = new URL(request.url())
    // The map starts its workers from memory, as "blob:" scripts.
    if (request.resourceType() === 'script' && protocol !== 'blob:') scripts.add(pathname)
  })
  const answers = await followAnswers(page)
  const react = await countReactWork(page)
  await page.reload()
  await page.getByRole('button').first().waitFor()
  const scriptsUntilUsable = [...scripts]
  const answersInRow = answers.longestRow()
  await page.waitForLoadState('networkidle')

  // Only moves the map: nothing is asked, no screen opens.
  const tap = await react.during(() => page.getByTestId('centerLocationButton').click())
  const drag = await react.during(async () => {
    await page.mouse.move(195, 250)
    await page.mouse.down()
    await page.mouse.move(255, 290, { steps: 10 })
    await page.mouse.up()
  })

  const before = (await app.requests()).length
  const idle = await react.during(async () => {
    for (let minute = 0; minute < idleMinutes; minute += 1) {
      await app.advance(60)
      // An answer that is still under way at the next jump would count as lost.
      await page.waitForTimeout(500)
    }
  })
  const asked = (await app.requests()).length - before

  const sizes = scriptsUntilUsable.map(
    (script) => gzipSync(readFileSync(path.join(builtApp, script)), { level: 9 }).length,
  )
  writeFileSync(
    path.resolve(__dirname, '../../dist/counts.json'),
    JSON.stringify({
      'Script before the app is usable, compressed (KB)': Math.round(
        sizes.reduce((sum, size) => sum + size, 0) / 1000,
      ),
      'Answers in a row until home': answersInRow,
      'Commits of a tap': tap.commits,
      'Renders of a tap': tap.renders,
      'Renders of a drag of the map': drag.renders,
      'Renders a minute when idle': idle.renders / idleMinutes,
      'Requests a minute when idle': asked / idleMinutes,
    }),
  )
})
