import { createQueryKeys } from '@/foundation/query/createQueryKeys'

type Id = string | number

export const workQueryKeys = createQueryKeys('Work', {
  myTasks: (status: string, serviceId?: Id) => [status, serviceId],
  myForms: (status: string, serviceId?: Id) => [status, serviceId],
  formPortal: (categoryId?: Id) => [categoryId],
  /** A task and a request with the same id share this entry; both screens refetch when they open. */
  taskDetail: (id: Id) => [id],
  domesticShipping: null,
  shippingFormByTask: (taskId: Id) => [taskId],
  expenseChildTransactions: (transactionId: Id) => [transactionId],
})
