import CodePush from '@revopush/react-native-code-push'
import { TurboModuleRegistry } from 'react-native'
import { buildConstants } from '@/platform/build-constants'
import { device } from '@/platform/device'
import type { WrapApp } from './types'

const { CheckFrequency, InstallMode } = CodePush

// Creates the native module of react-native-edge-to-edge, which applies the background of Android's navigation
// bar that native/withLightNavigationBar configures. An import of the package would not create it.
TurboModuleRegistry.get('RNEdgeToEdge')

// The wrapper does not check for updates. It confirms that the app has started: without that, the update
// service would roll back the last package at the next start.
const wrap = CodePush({
  checkFrequency: CheckFrequency.MANUAL,
  deploymentKey: buildConstants[`REVOPUSH_${device.platform === 'ios' ? 'IOS' : 'ANDROID'}_DEPLOYMENT_KEY`],
  installMode: InstallMode.ON_NEXT_RESTART,
  mandatoryInstallMode: InstallMode.ON_NEXT_RESTART,
})

export const AppWrapper: WrapApp = (component) => wrap(component)
