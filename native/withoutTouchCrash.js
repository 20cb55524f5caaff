const { withMainActivity } = require('expo/config-plugins')
const editSource = require('./editSource')

const NAME = '  override fun getMainComponentName(): String = "main"\n'

/**
 * Keeps the app open when several fingers touch a list. Android's scroll views throw if a finger leaves after they
 * have lost track of it, and React Native 0.86 does not catch that.
 */
module.exports = editSource(
  withMainActivity,
  ['import android.os.Bundle\n', 'import android.os.Bundle\nimport android.view.MotionEvent\n'],
  [
    NAME,
    `${NAME}
  override fun dispatchTouchEvent(event: MotionEvent): Boolean =
    try {
      super.dispatchTouchEvent(event)
    } catch (error: IllegalArgumentException) {
      if (error.message?.contains("pointerIndex") != true) throw error
      true
    }
`,
  ],
)
