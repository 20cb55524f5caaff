const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/**
 * Keeps the last word of short texts on Android 15 and later. There, text views break lines by the outlines of the
 * letters, but React Native 0.86 measures texts by their advance widths, which can be smaller.
 */
module.exports = function withWholeTexts(config) {
  return withAndroidStyles(config, (project) => {
    const entry = { add: true, parent: getAppThemeGroup(), name: 'android:useBoundsForWidth', value: 'false' }
    project.modResults = assignStylesValue(project.modResults, entry)
    return project
  })
}
