import type { StackNavigationOptions } from '@react-navigation/stack'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { MovingView } from '@/design-system/layout/MovingView'
import { RefreshScrollView } from '@/design-system/lists/RefreshScrollView'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { isLost, isUnknown } from '@/foundation/query/lostOrUnknown'
import { useLanguage } from '@/i18n/useLanguage'
import { DocumentList } from '../components/category/DocumentList'
import { FolderSectionList } from '../components/category/FolderSectionList'
import { openDocument } from '../components/openDocument'
import { CategoryDetailSke } from '../components/skeletons'
import type { CategoryPage } from '../model/CategoryPage'
import { useSubCateByCate } from '../queries/useSubCateByCate'

type Props = {
  route: { params?: { id?: string } }
  navigation: { setOptions(options: StackNavigationOptions): void }
}

/** The documents of a folder that have a text in the language, without duplicates. */
function documentsOf(page: CategoryPage | undefined, lang: AppLanguageCode) {
  const seen = new Set<string>()
  return [...(page?.relatedDocuments ?? []), ...(page?.pickForYou ?? [])].filter(
    ({ id, documentLanguages }) => documentLanguages[lang] && !seen.has(id) && seen.add(id),
  )
}

const NoContentComponent = () => (
  <View style={styles.empty}>
    <BaseText variant="body1" multilangKey="wiki.folderNotUpdate" style={styles.emptyText} />
  </View>
)

/** A folder with its subfolders and documents. */
export default function CategoryDetailScreen({ route, navigation }: Props) {
  const lang = useLanguage() as AppLanguageCode
  const query = useSubCateByCate(route.params?.id ?? '', { refetchOnMount: 'always', retry: false })
  const { data, refetch } = query
  const { cateInfo, groupCategories = [], foldersWithoutSection = [] } = data ?? {}
  const documents = documentsOf(data, lang)
  const isEmpty = !groupCategories.length && !foldersWithoutSection.length && !documents.length
  const title = cateInfo?.name[lang] || translate('wiki.categoryDetail')

  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title])

  if (isEmpty && isUnknown(query)) return <CategoryDetailSke />
  const reload = () => void refetch()
  return (
    <ScreenRootView transparentBackground onRefresh={reload}>
      <RefreshScrollView
        testID={TestIDs.wiki.category.screen}
        refreshing={false}
        onRefresh={reload}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={isEmpty ? styles.emptyPage : styles.page}
      >
        {isEmpty && isLost(query) ? (
          <CouldNotLoad onRetry={reload} />
        ) : isEmpty ? (
          <NoContentComponent />
        ) : null}
        <FolderSectionList
          groupCategories={groupCategories}
          foldersWithoutSection={foldersWithoutSection}
          lang={lang}
        />
        {documents.length > 0 ? (
          <MovingView>
            <DocumentList docsList={documents} onPressDocument={openDocument} />
          </MovingView>
        ) : null}
      </RefreshScrollView>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  page: { gap: Spacing.XS, paddingBottom: TAB_BAR_REACH },
  emptyPage: { flexGrow: 1 },
  empty: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Spacing.L,
    backgroundColor: Colors.white_01,
  },
  emptyText: { color: Colors.grey_05, textAlign: 'center' },
})
