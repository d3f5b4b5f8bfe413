const { getDefaultConfig } = require('expo/metro-config')

const edition = require('./editions')

const config = getDefaultConfig(__dirname)

// `@edition/…` means the files of the edition that is being built.
config.resolver.resolveRequest = (context, moduleName, platform) =>
  context.resolveRequest(
    context,
    moduleName.replace(/^@edition\//, `${__dirname}/${edition.folder}/`),
    platform,
  )

module.exports = config
