const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const { ensureToolsAvailable, getMainActivityOrThrow, getMainApplicationOrThrow } = AndroidConfig.Manifest
const PUSH_TASK = 'io.invertase.firebase.messaging.ReactNativeFirebaseMessagingHeadlessService'

/** Prevents Android from starting the closed app for a push message, and from restarting the open one. */
module.exports = function withoutNeedlessStarts(config) {
  return withAndroidManifest(config, (project) => {
    const manifest = ensureToolsAvailable(project.modResults)

    // This service runs the scripts without a screen, so they never confirm a new update, and the next start
    // would roll it back. The system shows the message without it.
    const application = getMainApplicationOrThrow(manifest)
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== PUSH_TASK)
    application.service = [...others, { $: { 'android:name': PUSH_TASK, 'tools:node': 'remove' } }]

    // Android restarts an activity that does not handle a new text or display size, and an open form is lost.
    const { $ } = getMainActivityOrThrow(manifest)
    const handled = new Set($['android:configChanges'].split('|')).add('fontScale').add('density')
    $['android:configChanges'] = [...handled].join('|')
    return project
  })
}
