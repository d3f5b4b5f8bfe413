export type ReturnPageProps = {
  /** Names the page for screen readers. */
  title: string
  /** The page's body. Its scripts lead on from it with `leadTo(address)`. */
  html: string
  /** What the page counts as its own address; in browsers it has none. */
  baseUrl: string
  /** Asked of each address before it opens in the page's place. */
  mayOpen: (address: string) => boolean
}
