const { readdirSync } = require('fs')
const path = require('path')

/* What iPhones say when they ask for a permission. The app's build needs it, and never the app. */

const read = (language) =>
  require(path.join(__dirname, `${language}.json`)).nativeBuild?.iosSystemTranslations

/** How iPhones call a language where they do it otherwise. */
const iosNames = { zh: 'zh-Hans' }

const languages = readdirSync(__dirname)
  .filter((file) => file.endsWith('.json'))
  .map((file) => path.basename(file, '.json'))
  .filter(read)

module.exports = {
  permissionTexts: read('en'),
  permissionTextsByLanguage: Object.fromEntries(
    languages.map((language) => [iosNames[language] ?? language, { ios: read(language) }]),
  ),
}
