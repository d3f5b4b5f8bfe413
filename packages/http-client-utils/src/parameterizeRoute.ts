import { isUuid } from './uuid'

const ORGANIZATION_ID = /^[\da-f]{5}$/i

/** The template of a page's path: "/a1b2c/trips/<uuid>" gives "/:orgId/trips/:id". */
export function parameterizeRoute(path: string): string {
  return path
    .split('/')
    .map((segment, index) => {
      if (isUuid(segment)) return ':id'
      return index === 1 && ORGANIZATION_ID.test(segment) ? ':orgId' : segment
    })
    .join('/')
}
