/*
 * Tests the watch itself, then sends it through the worlds' lists. The first test spoils two
 * stored records and expects each deviation to be reported once. The second signs in at each
 * agency that has riders and asks for every list whose path needs no id.
 */
import { ConformanceWatch } from './ConformanceWatch'
import { platformAnswers } from '../answers'
import { buildTestClient } from '../testClient'
import { isWorldName, worlds } from '../worlds'

test('an answer with a misspelt field is told by operation and field, once', async () => {
  const watch = new ConformanceWatch()
  const client = buildTestClient({ onExchange: watch.onExchange })
  client.signIn()
  const [agency] = client.getWorld().agencies
  const [place] = agency!.favoriteLocations.all
  const [service] = agency!.services.all
  // `all` copies the array but not the rows, so this alters the stored place itself. The undefined
  // address vanishes when the answer becomes JSON, hence "missing".
  Object.assign(place!, { adress: place!.address, address: undefined })
  Object.assign(service!, { colour: 'red' })

  await client.ask('GET /v1/favoriteLocations')
  await client.ask('GET /v1/favoriteLocations')
  await client.ask('GET /v1/services')
  // The places were asked for twice, yet each line appears once, because the watch keeps its lines
  // in a set.
  expect(() => watch.expectNoDrift()).toThrow(`
  LIST-favorite-locations answer: data[].address is missing
  LIST-favorite-locations answer: data[].adress is unknown
  GET /v1/services answer: Service: colour is unknown`)
  // The throwing call has emptied the watch, so a second one finds nothing.
  expect(() => watch.expectNoDrift()).not.toThrow()
})

test.each(Object.keys(worlds).filter(isWorldName))(
  'whatever riders can list in "%s" is as the platform describes it',
  async (world) => {
    const client = buildTestClient({ world })
    for (const agency of client.getWorld().agencies.filter(({ riders }) => riders.all.length)) {
      client.signIn(agency)
      const host = agency.region && `${agency.region}.localhost`
      const lists = platformAnswers.filter(
        ({ method, path }) => method === 'GET' && !/:/.test(path),
      )
      // A day before the world's own clock, which may differ from the machine's.
      const yesterday = client.getWorld().clock.now() - 24 * 60 * 60
      for (const { path } of lists) {
        // Only the reports are asked with a start of their period.
        const period = path.includes('/reports/') ? `?from=${yesterday}` : ''
        await client.ask(`GET /v1${path}${period}`, undefined, host)
      }
    }
  },
)
