// Reads the native projects that check-prebuild.sh has generated. What stands here decides whether the app builds and
// starts on a phone, and the plugins of libraries write most of it: a new version must not lose it unseen.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

const [root] = process.argv.slice(2)
const read = (path) => readFileSync(join(root, path), 'utf8')

const GRADLE = 'android/app/build.gradle'
const MANIFEST = 'android/app/src/main/AndroidManifest.xml'
const MAIN = 'android/app/src/main/java/org/example/zuridor/MainApplication.kt'
const PLIST = 'ios/zuRidor/Info.plist'

/** [what it is for, file, text that stands there; with `false`, that does not] */
const CASES = [
  ['pods of Firebase with static frameworks', 'ios/Podfile', '$RNFirebaseDisableSPM = true'],
  [
    'the id that the crash reporter asks for at start',
    GRADLE,
    "apply plugin: 'com.google.firebase.crashlytics'",
  ],
  ['the way back from the sign-in, Android', GRADLE, "appAuthRedirectScheme: 'org.example.zuridor'"],
  ['the way back from the sign-in, iOS', PLIST, '<string>org.example.zuridor</string>'],
  ['links of the company, Android', MANIFEST, 'android:scheme="https" android:host="portal.test"'],
  ['links of the company, iOS', 'ios/zuRidor/zuRidor.entitlements', 'applinks:portal.test'],
  ['push messages, iOS', 'ios/zuRidor/zuRidor.entitlements', 'aps-environment'],
  ['signed updates, Android', 'android/app/src/main/res/values/strings.xml', '>public-key<'],
  ['signed updates, iOS', PLIST, '<string>public-key</string>'],
  ['start of an update, Android', MAIN, 'jsBundleFilePath = CodePush.getJSBundleFile()'],
  ['start of an update, iOS', 'ios/zuRidor/AppDelegate.swift', 'return CodePush.bundleURL()'],
  ['bold and italic text, Android', MAIN, 'addCustomFont(this, "SanFranciscoDisplay-Bold"'],
  [
    'light ground for navigation buttons under a dark system',
    'android/app/src/main/res/values/styles.xml',
    '<item name="enforceSystemBarsLightTheme">true</item>',
  ],
  ['a build number of its own, Android', GRADLE, 'versionCode 42'],
  ['a build number of its own, iOS', PLIST, '<string>42</string>'],
  ['no background mode', PLIST, 'UIBackgroundModes', false],
  ['no backup without its key', MANIFEST, 'android:allowBackup="false"'],
  ['an icon for notifications', MANIFEST, 'android:resource="@drawable/notification_icon"'],
  [
    'one colour for notifications, by which two libraries clash',
    MANIFEST,
    'android:resource="@color/notification_icon_color" tools:replace="android:resource"',
  ],
  ['posting after the app was left', MANIFEST, 'android:foregroundServiceType="dataSync"'],
]

/** Each one has to be explained to the store. */
const PERMISSIONS = [
  'CAMERA',
  'FOREGROUND_SERVICE',
  'FOREGROUND_SERVICE_DATA_SYNC',
  'INTERNET',
  'MODIFY_AUDIO_SETTINGS',
  'POST_NOTIFICATIONS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'RECORD_AUDIO',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
]

const problems = CASES.filter(([, file, text, stands = true]) => read(file).includes(text) !== stands).map(
  ([purpose, file]) => `${purpose}: see ${file}`,
)
const asked = [...read(MANIFEST).matchAll(/<uses-permission android:name="([^"]+)"([^>]*)>/g)]
  .filter(([, , rest]) => !rest.includes('tools:node="remove"'))
  .map(([, name]) => name.replace('android.permission.', ''))
if (asked.join() !== PERMISSIONS.join()) problems.push(`Android permissions: ${asked.join(', ')}`)

for (const problem of problems) console.error(problem)
if (problems.length > 0) process.exit(1)
console.log('Android and iOS projects: generated, with all they need')
