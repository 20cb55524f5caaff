import { ConfigServices } from '@/foundation/personalization/ConfigServices'
import { UtilServices } from '@/foundation/utils/UtilServices'

/** The service objects of all features by name. Features add them like their API objects. */
export interface ServiceRegistry {
  UtilServices: typeof UtilServices
  ConfigServices: typeof ConfigServices
}

export const services = { UtilServices, ConfigServices } as ServiceRegistry

export const registerServices = (members: Partial<ServiceRegistry>) => void Object.assign(services, members)
