export type { WebPageHandle } from './types'
export { WebPage } from './webView'
