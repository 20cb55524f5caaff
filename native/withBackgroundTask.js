const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

const { Manifest, Permissions } = AndroidConfig
const SERVICE = 'com.asterinet.react.bgactions.RNBackgroundActionsTask'

/** Lets the app finish work in a foreground service after the user leaves. Android needs a service type. */
module.exports = function withBackgroundTask(config) {
  const allowed = Permissions.withPermissions(config, [
    'android.permission.FOREGROUND_SERVICE',
    'android.permission.FOREGROUND_SERVICE_DATA_SYNC',
    'android.permission.POST_NOTIFICATIONS',
  ])
  return withAndroidManifest(allowed, (project) => {
    const application = Manifest.getMainApplicationOrThrow(project.modResults)
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== SERVICE)
    const service = { $: { 'android:name': SERVICE, 'android:foregroundServiceType': 'dataSync' } }
    application.service = [...others, service]
    return project
  })
}
