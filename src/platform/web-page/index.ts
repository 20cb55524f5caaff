export { WebPage } from './outsidePage'
export type { WebPageHandle } from './types'
