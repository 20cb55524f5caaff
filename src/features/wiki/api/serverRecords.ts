/** `lang` is the server's language code. */
export type ServerName = { lang: string; name?: string | null }

type Named = { id: string; name?: string | null; languages?: ServerName[] | null }

export type ServerWikiType = Named & { icon?: string | null }
export type ServerFolder = Named & { icon?: string | null; superordinateCategoryID?: string | null }
export type ServerCategoryInfo = Named & { superordinateCategoryID?: string | null }
export type ServerBreadcrumb = ServerCategoryInfo

export type ServerFolderGroup = {
  id: string
  groupName?: string | null
  groupLang?: ServerName[] | null
  listCategory?: ServerFolder[] | null
}

export type ServerDocumentText = {
  lang: string
  title?: string | null
  briefContent?: string | null
  highlight?: string | null
}

export type ServerDocument = {
  id: string
  /** As the server spells it. */
  thumnailImg?: string | null
  document_languages: ServerDocumentText[]
}

export type ServerRelatedRequest = {
  id: string
  url: string
  isActiveMobile?: boolean
  languages?: ServerName[] | null
}

export type WikiAttachment = {
  id: string
  name: string
  /** A file name whose extension gives the file type: "document.pdf". */
  type: string
  privateURL: string
  oneTimeURL?: string
}

export type ServerDocumentDetail = {
  id: string
  documentLanguages: ServerDocumentText[]
  /** The values are objects for years of service and strings for everything else. */
  applyFor: { keyName: string; value?: (string | { value: string })[] | null }[]
  relatedRequests?: { rows?: ServerRelatedRequest[] | null } | null
  breadcrumb: ServerBreadcrumb[]
  view?: number | null
  like?: number | null
  dislike?: number | null
  supportContact?: string | null
  attachments?: WikiAttachment[] | null
  categoryID?: string
  validFrom?: string
  validTo?: string
  passedToken?: string
  translationContent?: unknown
}

export type ServerCategoryPage = {
  data: ServerFolderGroup[]
  foldersNotSection?: ServerFolder[] | null
  infoCategory?: ServerCategoryInfo | null
  relatedDocument?: ServerDocument[] | null
  pickForYou?: ServerDocument[] | null
}
