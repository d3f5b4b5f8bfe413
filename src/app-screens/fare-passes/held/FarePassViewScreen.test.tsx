import { renderRouter, screen } from 'expo-router/testing-library'

import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { FarePassViewScreen } from './FarePassViewScreen'

const { agency } = signIn(startPlatform({ world: 'lived-in' }))
const passes = agency.farePassAllocations.all

test.each([
  ['with terms leads there', 1],
  ['without any has nothing to open', 0],
])('a pass %s', async (_case, count) => {
  const { id, farePass } = passes.find(
    (held) => Boolean(held.farePass.termsOfUseUrl) === count > 0,
  )!
  renderRouter({
    index: () => (
      <QueryCache>
        <FarePassViewScreen id={id} />
      </QueryCache>
    ),
  })
  await screen.findByText(farePass.name)
  expect(screen.queryAllByRole('link', { name: 'Terms' })).toHaveLength(count)
})
