import { defineRoutes, lined, moving, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'
import type { Document } from './model/Document'

export const wikiArea: Area = {
  screens: {
    wikiHome: () => import('./screens/WikiHomeScreen'),
    categoryDetail: () => import('./screens/CategoryDetailScreen'),
  },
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
    /** The type whose tab is shown; the page forgets it once it has. */
    wikiHome: { id?: string } | undefined
    categoryDetail: { id: string }
    wikiDocumentDetail: { id: string }
    relatedDocumentList: { relatedDocuments?: Document[] }
    pickForYou: { data?: Document[] }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    wikiSubmitNote: any
    wikiSpecificStarter: any
    wikiSpecificOffice: any
  }
}
