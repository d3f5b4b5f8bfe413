// A wide browser window shows the app in a frame (public/index.html); only the page inside starts it.
if (!('__RIDER_APP_IS_FRAMED__' in globalThis)) {
  // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import can't depend on anything
  require('./src/app-start/entry')
}
