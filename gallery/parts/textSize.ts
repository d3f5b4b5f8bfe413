const key = 'gallery-text-size'

/** Must come before every component: the text size of a page is read once. */
document.documentElement.style.fontSize = localStorage.getItem(key) ?? ''

export const isTextLarge = () => localStorage.getItem(key) !== null

export function switchTextSize() {
  if (isTextLarge()) localStorage.removeItem(key)
  else localStorage.setItem(key, '32px')
  location.reload()
}
