import { defineRoutes, lined, moving, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const wikiArea: Area = {
  screens: {},
  sheets: {},
}

export const wikiRoutes = defineRoutes({
  wikiHome: {
    tab: 'document',
    header: { ...tabHome, txTitle: 'wiki.moduleName', ...searchFor('WIKI') },
    path: 'wiki/type',
  },
  categoryDetail: {
    tab: 'document',
    header: { hasBorderBottom: true, hideNotifyIcon: true, ...searchFor('WIKI') },
    path: 'wiki/category-detail',
  },
  wikiDocumentDetail: {
    header: { ...lined, ...moving, txTitle: 'wiki.documentDetail' },
    path: 'wiki/document-detail',
  },
  relatedDocumentList: { header: { ...lined, txTitle: 'wiki.document.relatedArticles' }, needsCaller: true },
  pickForYou: {
    header: { txTitle: 'wiki.pickForYou', hasBorderBottom: true, hideNotifyIcon: true, ...searchFor('WIKI') },
    needsCaller: true,
  },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    wikiHome: undefined
    categoryDetail: any
    wikiDocumentDetail: any
    relatedDocumentList: any
    pickForYou: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    wikiSubmitNote: any
    wikiSpecificStarter: any
    wikiSpecificOffice: any
  }
}
