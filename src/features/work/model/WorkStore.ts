import { cast, flow, getSnapshot, types } from 'mobx-state-tree'
import { onMutate } from 'mst-query'
import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import { currentSession } from '@/foundation/state/session'
import { withMutationAction } from '@/foundation/state/withMutationAction'
import { showSnackBar } from '@/overlays/hosts/calls'
import { WorkServices } from '../services/WorkServices'
import { CancelDraftRequestMutation } from './CancelDraftRequestMutation'

export const TaskServiceModel = types.model('TaskService', {
  ID: types.number,
  Name: types.frozen<string>(),
  DisplayName: types.string,
  IsActive: types.number,
})

/** Without a category, or with the one that stands for all, a list shows every service. */
export const WorkFilterModel = types.model('WorkFilter', {
  status: types.optional(types.frozen<string>(), 'open'),
  category: types.maybe(TaskServiceModel),
})

const everyService = { ID: ALL_TAG.id, DisplayName: ALL_TAG.displayName, Name: 'ALL', IsActive: 1 }

type Status = string | number
const statusOf = (status: Status) => (status === ALL_TAG.id ? 'all' : String(status))

const fields = {
  taskServices: types.array(TaskServiceModel),
  requestServices: types.array(TaskServiceModel),
  taskFilter: types.optional(WorkFilterModel, {}),
  formsFilter: types.optional(WorkFilterModel, {}),
  cancelDraftRequestMutation: types.optional(CancelDraftRequestMutation, {}),
}

/** Tasks and requests are filtered alike, each by a status and one of the services that occur in the list. */
const sides = {
  tasks: {
    services: 'taskServices',
    filter: 'taskFilter',
    fetchNames: WorkServices.getTaskServiceName,
  },
  requests: {
    services: 'requestServices',
    filter: 'formsFilter',
    fetchNames: WorkServices.getRequestServiceName,
  },
} as const
export type WorkSide = keyof typeof sides

/** What the lists of the work tab are filtered by. The lists themselves live in the query cache. */
export const WorkStore = types
  .model('WorkStore', fields)
  .views((self) => ({
    filterOf: (side: WorkSide) => self[sides[side].filter],
    servicesOf: (side: WorkSide) => self[sides[side].services],
  }))
  .actions((self) => ({
    fetchServices: flow(function* (side: WorkSide, status: Status) {
      const { services, filter, fetchNames } = sides[side]
      const session = currentSession()
      try {
        const answer: Awaited<ReturnType<typeof fetchNames>> = yield fetchNames({ status })
        const names = answer.filter((each) => TaskServiceModel.is(each))
        // The list may show another status by now, or belong to another person.
        if (self[filter].status !== statusOf(status) || currentSession() !== session) return
        self[services] = cast(names)
        if (names.length === 1) self[filter].category = cast({ ...names[0] })
      } catch {
        // The choices so far stay.
      }
    }),
    chooseService(side: WorkSide, id: number) {
      const { services, filter } = sides[side]
      const service = self[services].find(({ ID }) => ID === id)
      self[filter].category = cast(service ? getSnapshot(service) : everyService)
    },
    resetFilter(side: WorkSide) {
      self[sides[side].filter] = cast({})
    },
    /** At sign-out: the next person must not read that there is nothing, under the filter of the last one. */
    reset() {
      self.taskFilter = cast({})
      self.formsFilter = cast({})
      self.taskServices.clear()
      self.requestServices.clear()
    },
  }))
  .actions((self) => ({
    changeStatus(side: WorkSide, status: Status) {
      const filter = self[sides[side].filter]
      if (filter.status !== statusOf(status)) {
        filter.status = statusOf(status)
        filter.category = undefined
      }
      void self.fetchServices(side, status)
    },
  }))
  .actions((self) => ({
    fetchTaskServices: (status: Status) => self.fetchServices('tasks', status),
    fetchRequestServices: (status: Status) => self.fetchServices('requests', status),
    changeTaskStatus: (status: Status) => self.changeStatus('tasks', status),
    changeFormsStatus: (status: Status) => self.changeStatus('requests', status),
    resetTaskFilter: () => self.resetFilter('tasks'),
    resetFormsFilter: () => self.resetFilter('requests'),
    changeTaskServiceById: (id: number) => self.chooseService('tasks', id),
    changeFormsServiceById: (id: number) => self.chooseService('requests', id),
  }))
  .actions(
    withMutationAction((self) => {
      onMutate(self.cancelDraftRequestMutation, (isCancelled) => {
        // What is refused may have been filed or taken back elsewhere.
        void queryClient.invalidateQueries({ queryKey: workQueryKeys.myForms._def })
        if (!isCancelled) showSnackBar({ txMessage: 'work.somethingWentWrong' })
      })
    }),
  )

export const createWorkStore = () => types.optional(WorkStore, {})
