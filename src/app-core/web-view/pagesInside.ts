import { routeTo } from '../routing/navigation'

/**
 * The pages that the app itself shows inside. An address from outside can name any page, such as a false
 * sign-in, and opens none.
 */
const asked = new Set<string>()

export const pagesInside = {
  open(uri: string) {
    asked.add(uri)
    routeTo('Webview', { params: { uri } })
  },

  isAsked: (uri: string) => asked.has(uri),

  forget(uri: string) {
    asked.delete(uri)
  },
}
