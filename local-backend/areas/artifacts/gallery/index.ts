import { apps } from './apps'
import { charts } from './charts'
import type { Design, Kind } from './design'
import { drawings } from './drawings'
import { pages } from './pages'

export type { Design, Kind, Made } from './design'

/** All artifacts that the assistant can build. The first one of each kind is the default. */
export const gallery: Record<Kind, Design[]> = { chart: charts, diagram: drawings, page: pages, app: apps }
