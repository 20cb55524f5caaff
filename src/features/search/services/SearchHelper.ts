import { ContactHelper } from '@/features/contacts-support'
import { FeedHelper } from '@/features/feed'
import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import { crashReporter } from '@/platform/crash'
import type { SearchAnswer, ServerHit } from '../api/serverRecords'
import { FILTER_LAYERS, getKeyFilter } from '../model/filterRules'
import type { DepartmentHit, FilterLists, Hit } from '../model/hits'

type Detail = Record<string, any>
type Source = NonNullable<ServerHit['_source']>
type Format = (detail: Detail, source: Source) => Hit

const formatColleagueElasticSearch: Format = (detail) => ({
  ...detail,
  ...ContactHelper.formatFoundColleague(detail),
  coverPhoto: detail.cover_photo,
  phone: detail.phone || detail.quibo_phone,
  quibo: detail.quibo || detail.quibo_phone,
})

type Crumb = { id: string; multiLanguageData?: Record<string, { value?: string } | undefined> }

/** The same in every language but for the folders that lead there. */
const formatWikiElasticSearch: Format = (detail, { title, description, shortdescription, image }) => {
  const breadcrumbsIn = (lang: string) =>
    ((detail.breadcrumb ?? []) as Crumb[]).flatMap(({ id, multiLanguageData }) => {
      const name = multiLanguageData?.[lang]?.value
      return name ? [{ id, name }] : []
    })
  return {
    ...detail,
    thumbnailImg: image || detail.thumnailImg,
    documentLanguages: Object.fromEntries(
      LANGUAGE_LIST_WITH_PRIORITY.map((code) => [
        code,
        {
          title,
          briefContent: description ?? '',
          highLight: shortdescription ?? '',
          breadcrumbs: breadcrumbsIn(encodeLang(code)),
          highLightPlainText: '',
        },
      ]),
    ),
  }
}

/** A server on this machine needs no safe line. */
const SAFE_ADDRESS = /^(https:\/\/|http:\/\/([\w-]+\.)*localhost[:/])/

const formatContactElasticSearch: Format = ({ avatar, ...contact }) => ({
  ...ContactHelper.formatSupportService({
    ...(contact as { contactId: string }),
    ...(SAFE_ADDRESS.test(avatar) && { avatar }),
  }),
  source: 'contacts',
})

const formatDepartmentElasticSearch: Format = (detail): DepartmentHit => ({
  ...detail,
  displayName: detail.departmentName || detail.displayName,
  title: detail.office?.join(', ') ?? '',
  description: detail.departmentHeadDescription,
})

const formatPortalElasticSearch: Format = (detail, { description }) => ({
  ...detail,
  title: detail.requestName,
  description,
})

const formatGroupElasticSearch: Format = ({ data }) => {
  const post = FeedHelper.formatFeed(data, i18n.language)
  if (!post.id) throw new Error('A found post has no id')
  return { source: 'GROUPS', ...post, connected: true }
}

const FORMATS: Record<string, Format | undefined> = {
  HR: formatColleagueElasticSearch,
  WIKI: formatWikiElasticSearch,
  contacts: formatContactElasticSearch,
  department: formatDepartmentElasticSearch,
  request_portal: formatPortalElasticSearch,
  GROUPS: formatGroupElasticSearch,
}

/** One that cannot be read costs its own place; whoever keeps the search hears of it. */
function readHit(hit: ServerHit | null, wanted?: string): Hit[] {
  const found = hit?._source
  if (!found?.datadetail) return []
  const { source } = found
  if (wanted && source && source !== wanted) return []
  try {
    const detail = { ...JSON.parse(found.datadetail), source }
    const format = FORMATS[wanted ?? source ?? '']
    return [format ? format(detail, found) : detail]
  } catch (error) {
    crashReporter.recordError(error as Error)
    return []
  }
}

/** What the search service answers as the app's records. */
export const SearchHelper = {
  formatColleagueElasticSearch,
  formatWikiElasticSearch,
  formatContactElasticSearch,
  formatDepartmentElasticSearch,
  formatPortalElasticSearch,
  formatGroupElasticSearch,

  formatDataElasticSearch(answer?: SearchAnswer | null, source?: string) {
    const hits = Array.isArray(answer?.Result) ? answer.Result : []
    const wanted = source === 'all' ? undefined : source
    return { data: { ...answer, list: hits.flatMap((hit) => readHit(hit, wanted)) }, error: null }
  },

  /** The options of each layer, in the server's order. */
  formatFilterElasticSearch(source: string, aggregations: SearchAnswer['Aggs']): FilterLists {
    const optionsOf = (key?: string) => {
      if (source === 'all') return []
      if (!aggregations) throw new Error('The answer names no filters')
      const buckets = (key && aggregations[`group_by_${key}`]?.buckets) || []
      return buckets.map((bucket) => ({ id: bucket.key, displayName: bucket.key }))
    }
    return Object.fromEntries(
      FILTER_LAYERS.map((layer) => [layer, optionsOf(getKeyFilter(source, layer))]),
    ) as FilterLists
  },
}
