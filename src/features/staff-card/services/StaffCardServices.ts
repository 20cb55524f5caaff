import { orElse } from '@/foundation/helpers/orElse'
import { withHeadStart } from '@/foundation/helpers/withHeadStart'
import { registerServices } from '@/foundation/registries/serviceRegistry'
import { StaffcardApi } from '../api/StaffcardApi'

export const StaffCardServices = {
  /** Null when it cannot be had. */
  getFaceEnrollmentInfo: withHeadStart(
    orElse(null)(async () => (await StaffcardApi.getFaceEnrollmentInfo()).data),
  ),
}

declare module '@/foundation/registries/serviceRegistry' {
  interface ServiceRegistry {
    StaffCardServices: typeof StaffCardServices
  }
}
registerServices({ StaffCardServices })
