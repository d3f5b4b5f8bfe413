import { render, screen } from '@testing-library/react-native'

import { RepresenteeStore } from '@/app-screens/plan-trip/stores/RepresenteeStore'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { RepresenteeAttribute } from './RepresenteeAttribute'

const platform = startPlatform()
signIn(platform)

test('a trip says at once for whom it is, by the list in which she was chosen', async () => {
  await platform.spoil({ kind: 'hang', path: '/v1/users/me/rider/representees/*' })
  const alma = { id: 'alma', firstName: 'Alma', lastName: 'Hale' }
  RepresenteeStore.setRepresentees([alma as (typeof RepresenteeStore.representees)[number]])
  render(
    <QueryCache>
      <RepresenteeAttribute riderId="alma" />
    </QueryCache>,
  )
  expect(screen.getByText('For Alma Hale')).toBeVisible()
})
