const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins')

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles

/** Keeps Android's navigation bar light when the system is in dark mode, because the app stays light. */
module.exports = function withLightNavigationBar(config) {
  return withAndroidStyles(config, (project) => {
    // Read by react-native-edge-to-edge. The theme itself follows the system, for web pages with a dark mode.
    for (const name of ['enforceNavigationBarContrast', 'enforceSystemBarsLightTheme']) {
      const entry = { add: true, parent: getAppThemeGroup(), name, value: 'true' }
      project.modResults = assignStylesValue(project.modResults, entry)
    }
    return project
  })
}
