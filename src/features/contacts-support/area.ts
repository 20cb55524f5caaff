import { defineRoutes, plain, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import type { PageWithin } from '@/foundation/navigation/routeParams'
import { defineArea } from '@/foundation/registries/areas'
import type { ColleagueParams } from './model/initColleaguesState'
import type { DepartmentParams } from './model/initDepartmentsState'

export const contactsSupportArea = defineArea({
  screens: {
    contacts: () => import('./screens/services/ServicesScreen'),
    department: () => import('./screens/department/DepartmentScreen'),
    colleague: () => import('./screens/colleagues/ColleaguesScreen'),
    supportContactDetail: () => import('./screens/service-detail/SupportServiceDetail'),
    support: () => import('./screens/support-centre/Support'),
    requests: () => import('./screens/support-centre/Requests'),
  },
  sheets: {},
})

export const contactsSupportRoutes = defineRoutes({
  SupportCenterTopTab: {
    tab: 'supportCenter',
    header: { ...tabHome, txTitle: 'supportCenter.moduleName', hideSearchIcon: true },
  },
  support: { within: 'SupportCenterTopTab', path: 'support-center' },
  requests: { within: 'SupportCenterTopTab', path: 'support-center/my-requests' },
  contactTabbar: {
    tab: 'supportContact',
    header: {
      ...tabHome,
      txTitle: 'contacts.moduleName',
      ...searchFor('contacts', { colleague: 'HR', department: 'department' }),
    },
  },
  contacts: { within: 'contactTabbar', path: 'support-contact' },
  department: { within: 'contactTabbar', path: 'support-contact/department' },
  colleague: { within: 'contactTabbar', path: 'support-contact/colleague' },
  supportContactDetail: { header: { ...plain, txTitle: 'profile.contact' }, path: 'contact-detail' },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    SupportCenterTopTab: PageWithin<'support' | 'requests'> | undefined
    support: undefined
    requests: undefined
    contactTabbar: PageWithin<'contacts' | 'department' | 'colleague'> | undefined
    contacts: undefined
    department: DepartmentParams | undefined
    colleague: ColleagueParams | undefined
    supportContactDetail: { contactId?: string }
  }
}
