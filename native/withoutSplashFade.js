const { withMainActivity } = require('expo/config-plugins')
const editSource = require('./editSource')

/**
 * Lets Android 12 and 13 remove the splash screen themselves. If the user leaves the app before it is gone, the
 * fade-out of expo-splash-screen crashes the app there, or leaves the splash screen above it for good.
 */
module.exports = editSource(withMainActivity, [
  '    super.onCreate(null)\n',
  `    super.onCreate(null)
    if (Build.VERSION.SDK_INT in Build.VERSION_CODES.S..Build.VERSION_CODES.TIRAMISU) {
      splashScreen.clearOnExitAnimationListener()
    }
`,
])
