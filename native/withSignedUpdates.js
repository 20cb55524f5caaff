const {
  AndroidConfig,
  withAppBuildGradle,
  withAppDelegate,
  withInfoPlist,
  withMainApplication,
  withStringsXml,
} = require('expo/config-plugins')
const editSource = require('./editSource')

const BUILD_TASKS =
  'apply from: "../../node_modules/@revopush/react-native-code-push/android/codepush.gradle"'
const IOS_BUNDLE = 'Bundle.main.url(forResource: "main", withExtension: "jsbundle")'

const edits = [
  editSource(
    withMainApplication,
    [
      'import com.facebook.react.PackageList\n',
      'import com.facebook.react.PackageList\nimport com.microsoft.codepush.react.CodePush\n',
    ],
    ['        }\n    )', '        },\n      jsBundleFilePath = CodePush.getJSBundleFile()\n    )'],
  ),
  editSource(
    withAppDelegate,
    ['import React\n', 'import React\nimport CodePush\n'],
    [IOS_BUNDLE, 'CodePush.bundleURL()'],
  ),
  (config) =>
    withAppBuildGradle(config, (project) => {
      const { contents } = project.modResults
      if (!contents.includes(BUILD_TASKS)) project.modResults.contents = `${contents}\n${BUILD_TASKS}\n`
      return project
    }),
]

/**
 * Makes the native apps start the scripts that the update service has installed. With a public key, packages
 * without a matching signature are rejected. Without one, the app never requests packages.
 */
module.exports = function withSignedUpdates(config, { publicKey, androidKey = '', iosKey = '' } = {}) {
  const texts = (deploymentKey) => ({
    CodePushDeploymentKey: deploymentKey,
    ...(publicKey && { CodePushPublicKey: publicKey }),
  })
  const withTexts = withStringsXml(config, (project) => {
    const items = Object.entries(texts(androidKey)).map(([name, _]) => ({
      $: { name, translatable: 'false' },
      _,
    }))
    project.modResults = AndroidConfig.Strings.setStringItem(items, project.modResults)
    return project
  })
  const withPlist = withInfoPlist(withTexts, (project) => {
    Object.assign(project.modResults, texts(iosKey))
    return project
  })
  return edits.reduce((edited, edit) => edit(edited), withPlist)
}
