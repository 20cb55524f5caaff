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

/** A list shows all services if `category` is missing or is `everyService`. */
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

/** Tasks and requests have the same filters: a status, and one of the services that occur in the list. */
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

/** The filters of the lists in the work tab. The lists themselves are in the query cache. */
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
        // Ignore the response if the status or the signed-in user has changed meanwhile.
        if (self[filter].status !== statusOf(status) || currentSession() !== session) return
        // An only service is selected automatically, so deselect it when there are others.
        const hadOne = self[services].length === 1
        self[services] = cast(names)
        if (names.length === 1) self[filter].category = cast({ ...names[0] })
        else if (hadOne) self[filter].category = undefined
      } catch {
        // Keep the services that were loaded before.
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
    /** Call at sign-out. Otherwise the filters of the last user could show the next user an empty list. */
    reset() {
      self.taskFilter = cast({})
      self.formsFilter = cast({})
      self.taskServices.clear()
      self.requestServices.clear()
    },
  }))
  .actions((self) => ({
    /** Loads the services again unless there are several. New records can belong to another service. */
    renewServices(side: WorkSide) {
      if (self.servicesOf(side).length < 2) void self.fetchServices(side, self.filterOf(side).status)
    },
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
        // Reload after a failure, too: the draft may have been submitted or cancelled elsewhere.
        void queryClient.invalidateQueries({ queryKey: workQueryKeys.myForms._def })
        if (!isCancelled) showSnackBar({ txMessage: 'work.somethingWentWrong' })
      })
    }),
  )

export const createWorkStore = () => types.optional(WorkStore, {})
