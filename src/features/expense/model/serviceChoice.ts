import { getSnapshot, type IMSTMap } from 'mobx-state-tree'
import type { ExpenseServiceType, ExpenseServiceTypeModel } from './records'

type Chosen = IMSTMap<typeof ExpenseServiceTypeModel>

/** Lists offer services by their place; what is chosen is kept as a copy, in the order it was chosen. */
export function chooseServices(
  chosen: Chosen,
  offered: readonly ExpenseServiceType[],
  positions: readonly number[],
) {
  chosen.clear()
  for (const position of positions) {
    const service = offered[position]
    if (service) chosen.set(String(service.id), getSnapshot(service))
  }
}

export const positionsOf = (chosen: Chosen, offered: readonly ExpenseServiceType[]) =>
  offered.flatMap(({ id }, position) => (chosen.has(String(id)) ? [position] : []))

export const idsOf = (chosen: Chosen) => [...chosen.values()].map(({ id }) => id)
