import type { WorldName } from '../../sandbox/worlds'

export type Screen = { name: string; path: string; world: WorldName; isSignedIn?: boolean }

/** Every route that a named world fills. A new screen adds its line here. */
export const screens: Screen[] = [
  { name: 'Organisations', path: '/select-organization', world: 'town' },
  { name: 'Developer menu', path: '/dev', world: 'town' },
  { name: 'Not found', path: '/no-such-page', world: 'town' },
]
