import { createQueryKeys } from '@/foundation/query/createQueryKeys'

export const contactQueryKeys = createQueryKeys('Contact', {
  bu: {
    queryKey: null,
    contextQueries: { deparments: (code: string = '') => [code] },
  },
  offices: null,
  servicesByOffice: (office: string | number) => [office],
  department: (deptCode: string = '', userDomain: string = '') => [deptCode, userDomain],
  colleagues: (deptCode: string, office: string | number) => [deptCode, office],
  detail: (serviceId: string | number) => [serviceId],
})
