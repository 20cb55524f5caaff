import { ConfigServices } from '@/foundation/personalization/ConfigServices'
import { UtilServices } from '@/foundation/utils/UtilServices'

/** Service objects of features by name. Nothing in the app reads them, so a new area need not add its own. */
export interface ServiceRegistry {
  UtilServices: typeof UtilServices
  ConfigServices: typeof ConfigServices
}

export const services = { UtilServices, ConfigServices } as ServiceRegistry

export const registerServices = (members: Partial<ServiceRegistry>) => void Object.assign(services, members)
