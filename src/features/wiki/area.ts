import { defineRoutes, lined, moving, searchFor, tabHome } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { Document } from './model/Document'
import type { WikiNoteSheetProps } from './sheets/WikiNoteSheet'
import type { WikiSpecificOfficeSheetProps } from './sheets/WikiSpecificOfficeSheet'
import type { WikiSpecificStarterSheetProps } from './sheets/WikiSpecificStarterSheet'

export const wikiArea = defineArea({
  screens: {
    wikiHome: () => import('./screens/WikiHomeScreen'),
    categoryDetail: () => import('./screens/CategoryDetailScreen'),
    wikiDocumentDetail: () => import('./screens/WikiDocumentDetailScreen'),
    relatedDocumentList: () => import('./screens/RelatedDocumentListScreen'),
    pickForYou: () => import('./screens/PickForYou'),
  },
  sheets: {
    wikiSubmitNote: () => import('./sheets/WikiNoteSheet').then((module) => module.WikiNoteSheet),
    wikiSpecificStarter: () =>
      import('./sheets/WikiSpecificStarterSheet').then((module) => module.WikiSpecificStarterSheet),
    wikiSpecificOffice: () =>
      import('./sheets/WikiSpecificOfficeSheet').then((module) => module.WikiSpecificOfficeSheet),
  },
})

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
    /** `id` is the wiki type whose tab is selected. */
    wikiHome: { id?: string } | undefined
    categoryDetail: { id: string }
    wikiDocumentDetail: { id: string }
    relatedDocumentList: { relatedDocuments?: Document[] }
    pickForYou: { data?: Document[] }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    wikiSubmitNote: WikiNoteSheetProps
    wikiSpecificStarter: WikiSpecificStarterSheetProps
    wikiSpecificOffice: WikiSpecificOfficeSheetProps
  }
}
