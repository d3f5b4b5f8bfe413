const { getDefaultConfig } = require('expo/metro-config')
const { existsSync } = require('fs')

const appConfig = require('./app.config')
const edition = require('./editions')

const config = getDefaultConfig(__dirname)

// One module holds the app's configuration: kept from an earlier build, it would hold an old one.
config.cacheVersion = JSON.stringify(appConfig)

// A phone's module runs when it is first used, not when it is first named: the first screen needs a
// quarter of them. A browser would have to load more script for it, which takes longer than it saves.
config.transformer.getTransformOptions = async (_entries, { platform }) => ({
  transform: { experimentalImportSupport: true, inlineRequires: platform !== 'web' },
})

config.resolver.assetExts.push('woff2')

/** Its messages in forty languages, and what reads and writes JSON Schema: the app asks for neither. */
const unusedOfZod =
  /^(\.\.\/locales\/index|.*\/(from-json-schema|json-schema-(generator|processors)))\.js$/

/** The page that lists the app's addresses, which `app.config.js` switches off, and navigators that it has none of. */
const unusedOfRouter = ['./views/Sitemap', './layouts/Tabs', './layouts/experimental-stack']

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (unusedOfZod.test(moduleName) && /\/zod\/v4\//.test(context.originModulePath)) {
    return { type: 'empty' }
  }
  if (unusedOfRouter.includes(moduleName)) return { type: 'empty' }
  // Other pages of the router's ask only whether they stand in tabs.
  if (moduleName === '../react-navigation/bottom-tabs') {
    return context.resolveRequest(
      context,
      `${moduleName}/utils/BottomTabBarHeightContext`,
      platform,
    )
  }
  // Recordings and routers of web pages, which phones don't have.
  if (
    platform !== 'web' &&
    /^(@sentry(-internal)?\/replay|\.\/(react|tanstack)router)/.test(moduleName)
  ) {
    return { type: 'empty' }
  }
  // `@edition/…` means the files of the edition that is being built.
  const file = moduleName.replace(/^@edition\//, `${__dirname}/${edition.folder}/`)
  // An edition that brings no colours of its own wears the usual ones.
  if (moduleName === '@edition/customTheme.json' && !existsSync(file)) return { type: 'empty' }
  return context.resolveRequest(context, file, platform)
}

// The page names the logo's file as a build does; while developing it has no hash in its name.
const { rewriteRequestUrl } = config.server
config.server.rewriteRequestUrl = (url) =>
  rewriteRequestUrl(url.replace(/(\/loginLogo)\.[\da-f]{32}(\.png)/, '$1$2'))

module.exports = config
