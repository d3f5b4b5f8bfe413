const { existsSync, readFileSync } = require('fs')
const path = require('path')
const { require: requireTypeScript } = require('tsx/cjs/api')

const { folder } = require('.')

const requireFromApp = (file) => requireTypeScript(`../design-system/theme/${file}.ts`, __filename)
const { ThemeHelper } = requireFromApp('ThemeHelper')
const { findThemeFault } = requireFromApp('findThemeFault')
const { isLight } = requireFromApp('isLight')

const file = path.join(__dirname, '..', folder, 'customTheme.json')
const theme = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined
const fault = theme && findThemeFault(theme)
if (fault) throw new Error(`${folder}/customTheme.json: ${fault}`)

/** The edition's colours, for what is built before the app can draw anything. */
const colors = ThemeHelper.getThemeVariant(theme, 'default')

module.exports = { colors, isDark: !isLight(colors.backgroundPrimary) }
