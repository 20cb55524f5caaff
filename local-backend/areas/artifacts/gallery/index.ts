import { apps } from './apps'
import { charts } from './charts'
import type { Design, Kind } from './design'
import { drawings } from './drawings'
import { pages } from './pages'

export type { Design, Kind, Made } from './design'

/** Everything that the assistant can build. The first of each kind is what it builds when nobody says more. */
export const gallery: Record<Kind, Design[]> = { chart: charts, diagram: drawings, page: pages, app: apps }
