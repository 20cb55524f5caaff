import type { FilterLayer } from '../model/filterRules'

type Asked = {
  s: string
  sz: number
  /** The account name of whoever searches. */
  du?: string
  /** One source; all of them without it. */
  src?: string
}

export type SearchRequest = {
  param: Asked & {
    /** From 0. */
    p: number
    /** The ids of what is chosen in each layer. */
    filter?: Partial<Record<FilterLayer, (string | number)[]>>
  }
  /** The first hashtag of the text narrows the search. */
  enableSupportHashTag?: boolean
  /** A language code of the server. */
  lang?: string
}

export type SuggestRequest = { params: Asked; lang?: string }

export type ServerHit = {
  _source?: {
    /** What the source tells of it, as JSON. */
    datadetail?: string
    source?: string
    title?: string
    description?: string
    shortdescription?: string
    image?: string | null
  }
}

export type SearchAnswer = {
  Result?: (ServerHit | null)[]
  /** The options of the filters, by "group_by_" and the server's name for the filter. */
  Aggs?: Record<string, { buckets?: { key: string }[] } | undefined>
  Total?: number
}
