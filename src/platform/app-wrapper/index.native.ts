// Gives Android's navigation buttons the ground that native/withLightNavigationBar asks for.
import 'react-native-edge-to-edge'
import CodePush from '@revopush/react-native-code-push'
import { buildConstants } from '@/platform/build-constants'
import { device } from '@/platform/device'
import type { WrapApp } from './types'

const { CheckFrequency, InstallMode } = CodePush

// The service never checks by itself. What it does here is to confirm that the app has started: without
// that it takes the last package back at the next start.
const wrap = CodePush({
  checkFrequency: CheckFrequency.MANUAL,
  deploymentKey: buildConstants[`REVOPUSH_${device.platform === 'ios' ? 'IOS' : 'ANDROID'}_DEPLOYMENT_KEY`],
  installMode: InstallMode.ON_NEXT_RESUME,
  mandatoryInstallMode: InstallMode.ON_NEXT_RESTART,
})

export const AppWrapper: WrapApp = (component) => wrap(component)
