const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/** The app is light under a dark system as well: so is the ground of Android's navigation buttons. */
module.exports = function withLightNavigationBar(config) {
  return withAndroidStyles(config, (project) => {
    // Read by react-native-edge-to-edge. The theme itself follows the system, for web pages that do.
    for (const name of ['enforceNavigationBarContrast', 'enforceSystemBarsLightTheme']) {
      const entry = { add: true, parent: getAppThemeGroup(), name, value: 'true' }
      project.modResults = assignStylesValue(project.modResults, entry)
    }
    return project
  })
}
