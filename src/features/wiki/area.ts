import type { Area } from '@/foundation/registries/areas'

export const wikiArea: Area = {
  screens: {},
  sheets: {},
}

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
