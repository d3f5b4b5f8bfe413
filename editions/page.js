const { createHash } = require('crypto')
const { copyFileSync, mkdirSync, readFileSync, writeFileSync } = require('fs')
const path = require('path')

const { folder } = require('.')
const { colors } = require('./theme')

const root = path.join(__dirname, '..')
const logo = path.join(root, folder, 'images/loginLogo.png')
const hashOf = (content) => createHash('md5').update(content).digest('hex')

/**
 * The browser app's page with the edition's colours and logo, which it shows before any script has
 * come. The logo lies where the build puts the one that the app draws, so that it is fetched once.
 */
function writePage() {
  const logoAddress = `assets/${path.posix.join(folder, 'images')}/loginLogo.${hashOf(readFileSync(logo))}.png`
  const page = readFileSync(path.join(root, 'public/index.html'), 'utf8')
    .replace('%LOGO%', `/${logoAddress}`)
    .replace(/%(\w+)%/g, (mark, name) => colors[name] ?? mark)

  // One folder for each content: builds of several editions may run side by side.
  const target = path.join('.cache/page', hashOf(page))
  mkdirSync(path.join(root, target, path.dirname(logoAddress)), { recursive: true })
  copyFileSync(logo, path.join(root, target, logoAddress))
  writeFileSync(path.join(root, target, 'index.html'), page)
  return target
}

module.exports = { writePage }
