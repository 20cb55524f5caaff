import { defineRoutes, plain, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const contactsSupportArea: Area = {
  screens: {},
  sheets: {},
}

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
    SupportCenterTopTab: any
    contactTabbar: any
    supportContactDetail: any
  }
}
