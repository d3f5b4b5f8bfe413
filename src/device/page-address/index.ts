import type { PageAddress } from './types'

export const pageAddress: PageAddress = {
  read: () => null,
  replace: () => undefined,
  restart: () => undefined,
}
