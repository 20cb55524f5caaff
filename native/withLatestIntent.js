const { withMainActivity } = require('expo/config-plugins')
const editSource = require('./editSource')

/**
 * Opens the link or message that was tapped last. When Android starts the app again after ending it in the
 * background, the activity has the intent of its first start, and gets the new one before the scripts run.
 */
module.exports = editSource(
  withMainActivity,
  ['import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n'],
  [
    'class MainActivity : ReactActivity() {\n  override fun onCreate(savedInstanceState: Bundle?) {\n',
    `class MainActivity : ReactActivity() {
  private var isStarting = true

  override fun onNewIntent(intent: Intent) {
    if (isStarting) setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onResume() {
    super.onResume()
    isStarting = false
  }

  override fun onCreate(savedInstanceState: Bundle?) {
    val isOld = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isOld) intent = Intent(Intent.ACTION_MAIN)
`,
  ],
)
