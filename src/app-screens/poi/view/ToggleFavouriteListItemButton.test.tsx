/*
 * Presses the button against a test platform that holds two favourites of the same place. The
 * single test refuses a removal, then removes, adds and removes again, and each step builds on
 * what the last one left.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'

import type { FavoriteLocation } from '@quillon/api-client/records/favoriteLocation'
import { buildPoint } from '@quillon/geometry/geoJson'

import { FavoritesProvider } from '@/app-screens/favorites/queries/FavoritesProvider'
import { showAlert } from '@/device/alert'
import { QueryCache } from '@/testing/QueryCache'
import { signIn } from '@/testing/signIn'
import { startPlatform } from '@/testing/startPlatform'

import { ToggleFavouriteListItemButton } from './ToggleFavouriteListItemButton'

jest.mock('@/device/alert')

const platform = startPlatform()
const { agency, rider } = signIn(platform)
const { favoriteLocations } = agency
/**
 * Both get the same address and location below, so only the id can tell which one is meant.
 */
const [own, neighbour] = favoriteLocations.all as [FavoriteLocation, FavoriteLocation]
const house = { address: '1 Main Street', location: buildPoint(-74.2, 45.36) }
for (const favorite of [own, neighbour]) favoriteLocations.change(favorite, house)

const onFavoriteChange = jest.fn()

/**
 * Stands in for a screen about one favourite. Adding makes a record with a new id, which the
 * screen has to take over; with the old id the button would find nothing and offer to add once
 * more.
 */
function OwnScreen() {
  const [favoriteId, setFavoriteId] = useState(own.id)
  return (
    <ToggleFavouriteListItemButton
      {...house}
      favoriteId={favoriteId}
      onFavoriteChange={onFavoriteChange}
      onFavoriteAddComplete={({ id }) => setFavoriteId(id)}
    />
  )
}

/**
 * The button is busy while favourites load or change, so each press first waits until it is
 * enabled.
 */
const press = async (title: string) => {
  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled())
  fireEvent.press(screen.getByText(title))
}
const idsOfRider = () => favoriteLocations.where({ userId: rider.id }).map(({ id }) => id)

test('a favourite is taken away and added again without touching its neighbour', async () => {
  render(
    <QueryCache>
      <FavoritesProvider>
        <OwnScreen />
      </FavoritesProvider>
    </QueryCache>,
  )
  // The favourites still load.
  expect(screen.getByRole('button')).toBeBusy()
  // Only the first DELETE fails, so the same press succeeds the second time.
  await platform.spoil({
    kind: 'error',
    status: 500,
    method: 'DELETE',
    path: '/v1/favoriteLocations/*',
    times: 1,
  })
  await press('Remove from favorites')
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1))
  // False is told at once, and true takes it back after the refusal.
  await waitFor(() => expect(onFavoriteChange.mock.calls).toEqual([[false], [true]]))

  await press('Remove from favorites')
  await waitFor(() => expect(idsOfRider()).not.toContain(own.id))
  await press('Add to favorites')
  // The button adds with the type Other, which neither of the first two favourites has, so this
  // finds just the one that was added.
  await waitFor(() => expect(favoriteLocations.where({ type: 'other' })).toHaveLength(1))
  await press('Remove from favorites')
  await waitFor(() => expect(favoriteLocations.where({ type: 'other' })).toHaveLength(0))
  expect(idsOfRider()).toContain(neighbour.id)
})
