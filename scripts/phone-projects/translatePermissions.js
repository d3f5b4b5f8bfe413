const { IOSConfig, withXcodeProject } = require('expo/config-plugins')

const { permissionTextsByLanguage: locales } = require('../../src/locales/permissionTexts')

/** Says in the rider's language why an iPhone asks. As `locales` of the configuration, browsers would load it, too. */
module.exports = (config) =>
  withXcodeProject(config, async (result) => {
    const { projectRoot } = result.modRequest
    const project = await IOSConfig.Locales.setLocalesAsync(
      { locales },
      { projectRoot, project: result.modResults },
    )
    return { ...result, modResults: project }
  })
