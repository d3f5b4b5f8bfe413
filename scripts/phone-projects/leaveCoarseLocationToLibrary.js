const { withAndroidManifest } = require('expo/config-plugins')

/**
 * Newer Android gives the precise position only to apps that may also have the coarse one. The
 * location library's own manifest asks for that, so this one needs neither to ask nor to forbid it.
 */
module.exports = (config) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults
    manifest['uses-permission'] = manifest['uses-permission'].filter(
      ({ $ }) => $['android:name'] !== 'android.permission.ACCESS_COARSE_LOCATION',
    )
    return result
  })
