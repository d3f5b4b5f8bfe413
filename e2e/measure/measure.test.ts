import { readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { gzipSync } from 'node:zlib'

import { expect, test } from '../test'
import { countStart, stopTime } from './countStart'
import { countReactWork } from './reactWork'

const builtApp = path.resolve(__dirname, '../../dist/web')
const idleMinutes = 10

test('counts of a signed-in start, a tap, a drag and an idle app', async ({ app, page }) => {
  await app.openSignedIn()
  await expect(page).toHaveURL(/\/$/)
  await page.waitForLoadState('networkidle')

  const react = await countReactWork(page)
  const { answersInRow, scripts } = await countStart(page)
  // Comes with what is fetched ahead.
  await page.getByText(/^Welcome to/).waitFor()

  // Only moves the map: nothing is asked, no screen opens.
  const tap = await react.during(() => page.getByTestId('centerLocationButton').click())
  const drag = await react.during(async () => {
    // On a slow machine it would be a long press, which opens the place.
    await stopTime(page)
    await page.mouse.move(195, 250)
    await page.mouse.down()
    for (let step = 1; step <= 10; step += 1) {
      await page.mouse.move(195 + 6 * step, 250 + 4 * step)
      await page.clock.runFor(20)
    }
    await page.mouse.up()
    await page.clock.resume()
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

  const sizes = scripts.map(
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
