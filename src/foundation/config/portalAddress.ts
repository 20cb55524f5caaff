import { buildConfig } from './buildConfig'

/** What the app's own links begin with. The build may name several prefixes; any of them leads into the app. */
export const portalAddress = () => (buildConfig.deepLinkPrefix ?? '').split(',')[0].trim()
