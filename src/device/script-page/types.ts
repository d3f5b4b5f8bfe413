export type ScriptPageProps = {
  /** The page's body. Its scripts tell the app something with `tellApp(text)`. */
  html: string
  /** What the page counts as its own address; in browsers it has none. */
  baseUrl: string
  onMessage: (text: string) => void
}
