import { ContactHelper } from '@/features/contacts-support'
import { FeedHelper } from '@/features/feed'
import { buildConfig } from '@/foundation/config/buildConfig'
import { LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { encodeLang } from '@/i18n/helpers/multilingual'
import { i18n } from '@/i18n/i18n'
import type { ServerHit } from '../api/serverRecords'
import type { DepartmentHit, Hit } from '../model/hits'

type Detail = Record<string, any>
type Source = NonNullable<ServerHit['_source']>
/** Converts a hit to the app's record. `detail` comes from the source, `source` from the search service. */
export type Format = (detail: Detail, source: Source) => Hit

export const formatColleagueElasticSearch: Format = (detail) => ({
  ...detail,
  ...ContactHelper.formatFoundColleague(detail),
  coverPhoto: detail.cover_photo,
  phone: detail.phone || detail.quibo_phone,
  quibo: detail.quibo || detail.quibo_phone,
})

type Crumb = { id: string; multiLanguageData?: Record<string, { value?: string } | undefined> }

/** Uses the same texts for every language. Only the breadcrumbs are translated. */
export const formatWikiElasticSearch: Format = (detail, { title, description, shortdescription, image }) => {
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

/** Accepts only https URLs of pictures. With a local back end at an http URL, http is allowed too. */
const isSafe = (address: unknown) =>
  (buildConfig.apiBaseUrl?.startsWith('http:') ? /^https?:\/\// : /^https:\/\//).test(String(address))

export const formatContactElasticSearch: Format = ({ avatar, ...contact }) => ({
  ...ContactHelper.formatSupportService({
    ...(contact as { contactId: string }),
    ...(isSafe(avatar) && { avatar }),
  }),
  source: 'contacts',
})

export const formatDepartmentElasticSearch: Format = (detail): DepartmentHit => ({
  ...detail,
  displayName: detail.departmentName || detail.displayName,
  title: detail.office?.join(', ') ?? '',
  description: detail.departmentHeadDescription,
})

export const formatPortalElasticSearch: Format = (detail, { description }) => ({
  ...detail,
  title: detail.requestName,
  description,
})

export const formatGroupElasticSearch: Format = ({ data }) => {
  const post = FeedHelper.formatFeed(data, i18n.language)
  if (!post.id) throw new Error('A found post has no id')
  return { source: 'GROUPS', ...post, connected: true }
}
