const {
  CodeGenerator,
  withAppBuildGradle,
  withDangerousMod,
  withProjectBuildGradle,
} = require('expo/config-plugins')
const { readFileSync, writeFileSync } = require('fs')
const path = require('path')

const { settings } = require('../../editions')

const addBelow = (anchor, newSrc, src, comment = '//') =>
  CodeGenerator.mergeContents({ src, newSrc, anchor, comment, tag: 'settings', offset: 1 }).contents

/** Libraries look here for how to start Node.js; the app's own project, whose bundler it starts, in its `react`. */
const startNode = `\
ext.react = [nodeExecutableAndArgs: ["node", "--require", "\${rootDir}/edition.js".toString()]]`

const withGradle = (config) => {
  const withFile = withDangerousMod(config, [
    'android',
    (result) => {
      const file = path.join(result.modRequest.platformProjectRoot, 'edition.js')
      writeFileSync(file, `Object.assign(process.env, ${JSON.stringify(settings, null, 2)})\n`)
      return result
    },
  ])
  const withLibraries = withProjectBuildGradle(withFile, (result) => {
    result.modResults.contents = addBelow(/^\/\/ Top-level/, startNode, result.modResults.contents)
    return result
  })
  return withAppBuildGradle(withLibraries, (result) => {
    const lines = '    nodeExecutableAndArgs = rootProject.react.nodeExecutableAndArgs'
    result.modResults.contents = addBelow(/^react \{/, lines, result.modResults.contents)
    return result
  })
}

const withXcode = (config) =>
  withDangerousMod(config, [
    'ios',
    (result) => {
      const file = path.join(result.modRequest.platformProjectRoot, '.xcode.env')
      const lines = Object.entries(settings).map(
        ([name, value]) => `export ${name}='${value.replaceAll("'", String.raw`'\''`)}'`,
      )
      writeFileSync(
        file,
        addBelow(/NODE_BINARY=/, lines.join('\n'), readFileSync(file, 'utf8'), '#'),
      )
      return result
    },
  ])

/**
 * Gradle and Xcode read the app's configuration anew, often without the environment in which their projects
 * were written. They are given the edition and the settings of that moment.
 */
module.exports = (config) => withXcode(withGradle(config))
