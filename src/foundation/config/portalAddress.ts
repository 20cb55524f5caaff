import { buildConfig } from './buildConfig'

/** The prefix for links that the app creates. The build may list more prefixes that open the app. */
export const portalAddress = () => (buildConfig.deepLinkPrefix ?? '').split(',')[0].trim()
