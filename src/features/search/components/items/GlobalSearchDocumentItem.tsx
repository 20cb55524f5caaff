import { memo } from 'react'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { DocumentHit } from '../../model/hits'
import { type SearchScreenType, useSearchVisit } from '../../model/SearchVisit'
import { ResultSearch, SuggestionSearch } from './documentRows'
import { itemStyles } from './itemStyles'

type Props = { data: DocumentHit; screenType?: SearchScreenType }

export const GlobalSearchDocumentItem = memo(function GlobalSearchDocumentItem({ data, screenType }: Props) {
  const visit = useSearchVisit()
  const content = data.documentLanguages?.[useLanguage() as AppLanguageCode]
  const Row = screenType === 'search' ? ResultSearch : SuggestionSearch
  return (
    <Row
      title={content?.title}
      desc={content?.highLight}
      breadcrumbs={content?.breadcrumbs?.map(({ id, name }) => ({ id, label: name }))}
      url={data.thumbnailImg}
      enableBreadcrumb={false}
      style={itemStyles.space}
      onPress={() => {
        visit.saveSuggestion('WIKI', data.id, data)
        push('wikiDocumentDetail', { id: data.id ?? '' })
      }}
    />
  )
})
