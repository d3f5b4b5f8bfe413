/** What the router itself notes down beside a group's parameters. */
const routerNotes = ['screen', 'params', 'initial', 'state', 'path']

/** A rider who must complete the profile first can't swipe it away. */
export function canSwipeBackFromSignIn(params: object = {}) {
  const given = Object.entries(params).filter(
    ([name]) => !routerNotes.includes(name) && !name.startsWith('__'),
  )
  return given.length === 0 || String(Object.fromEntries(given).isOnboarding) === 'false'
}
