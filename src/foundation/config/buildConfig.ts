import { buildConstants } from '@/platform/build-constants'
import { device } from '@/platform/device'

const native = buildConstants
const keySuffix = device.platform === 'ios' ? 'IOS' : 'ANDROID'

/**
 * All values that differ between builds: the build's constants under their own names, some of them also under
 * a second name or with a default. `.env.example` describes the constants.
 */
export const buildConfig = Object.freeze({
  ...(native as Readonly<Record<Uppercase<string>, string | undefined>>),
  apiBaseUrl: native.API_BASE_URL,
  appName: 'zuRidor',
  currentVersion: device.appVersion,
  /** One or more https prefixes, separated by commas. */
  deepLinkPrefix: native.DEEP_LINKS_PREFIXES,
  env: native.ENV_NAME,
  giphyApiKey: native[`GIPHY_API_KEY_${keySuffix}`],
  airBridgeLink: native.AIRBRIDGE_LINKS,
  revoPushDeploymentKey: native[`REVOPUSH_${keySuffix}_DEPLOYMENT_KEY`],
  /** The only hosts that may serve scripts: for the assistant's charts, and for its pages and components. */
  chartScriptCdnOrigin: native.CHART_SCRIPT_CDN_ORIGIN ?? '',
  pageScriptCdnOrigin: native.PAGE_SCRIPT_CDN_ORIGIN ?? '',

  quiboHost: native.QUIBO_HOST ?? '',
  teamsHost: native.TEAMS_HOST ?? 'teams.microsoft.com',
  youtubeHost: native.YOUTUBE_HOST ?? 'www.youtube.com',
  receptionPhoneNumber: native.RECEPTION_PHONE_NUMBER ?? '',
  /** The id of the support service for the company's devices. */
  itSupportServiceId: native.IT_SUPPORT_SERVICE_ID ?? '1003547281818841088',
  itHelpdeskPhoneNumber: native.IT_HELPDESK_PHONE_NUMBER ?? '',
  productionSignInScope: native.PRODUCTION_SIGN_IN_SCOPE ?? '',
})
