import type { PageAddress } from './types'

export const pageAddress: PageAddress = {
  read: () => window.location.href,
  replace: (path) => window.history.replaceState(null, '', path),
  restart: () => window.location.replace('/'),
}
