import { getSnapshot, type IMSTMap } from 'mobx-state-tree'
import type { ExpenseServiceType, ExpenseServiceTypeModel } from './records'

type Chosen = IMSTMap<typeof ExpenseServiceTypeModel>

/** Stores copies of the services at these indexes of `offered`, in the order of selection. */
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
