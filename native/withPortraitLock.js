const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const PROPERTY = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY'

/**
 * Keeps the app in portrait on tablets and unfolded phones, where Android 16 ignores `orientation` by default. Has no
 * effect once the app targets API level 37.
 */
module.exports = function withPortraitLock(config) {
  return withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    const others = (application.property ?? []).filter(({ $ }) => $['android:name'] !== PROPERTY)
    application.property = [...others, { $: { 'android:name': PROPERTY, 'android:value': 'true' } }]
    return project
  })
}
