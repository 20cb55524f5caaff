import type { FilterLayer } from '../model/filterRules'

type Asked = {
  s: string
  sz: number
  /** The account name of the user who searches. */
  du?: string
  /** The source to search in. Undefined means all sources. */
  src?: string
}

export type SearchRequest = {
  param: Asked & {
    /** The page, counted from 0. */
    p: number
    /** The ids of the selected options in each filter layer. */
    filter?: Partial<Record<FilterLayer, (string | number)[]>>
  }
  /** Whether to return only hits with the first hashtag in the text. */
  enableSupportHashTag?: boolean
  /** A language code of the server. */
  lang?: string
}

export type SuggestRequest = { params: Asked; lang?: string }

export type ServerHit = {
  _source?: {
    /** The source's own record of the hit, as JSON. */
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
  /** The options of the filters. Each key is "group_by_" followed by the server's name for the filter. */
  Aggs?: Record<string, { buckets?: { key: string }[] } | undefined>
  Total?: number
}
