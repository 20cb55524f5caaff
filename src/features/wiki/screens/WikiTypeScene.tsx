import { observer } from 'mobx-react-lite'
import { useCallback, useEffect } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { FadeLayer } from '@/design-system/feedback/FadeLayer'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { FlatList } from '@/design-system/lists/FlatList'
import { useTabPress } from '@/design-system/lists/useTabPress'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing, TAB_BAR_REACH } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { FolderTiles } from '../components/home/FolderTiles'
import { PickForYouHome } from '../components/home/PickForYouHome'
import { openDocument } from '../components/openDocument'
import { RelatedDocumentList } from '../components/RelatedDocumentList'
import { ListCategorySke } from '../components/skeletons'
import type { Category, GroupCategory } from '../model/CategoryPage'
import type { Document } from '../model/Document'

type FooterProps = { folders: Category[]; documents: Document[]; lang: AppLanguageCode }

const Footer = ({ folders, documents, lang }: FooterProps) => (
  <>
    {folders.length > 0 ? (
      <SectionWithSeeAll showSeeAllButton={false} style={styles.inset}>
        <FolderTiles folders={folders} lang={lang} />
      </SectionWithSeeAll>
    ) : null}
    {documents.length > 0 ? (
      <RelatedDocumentList documents={documents} onPressDocument={openDocument} />
    ) : null}
  </>
)

type Props = { id: string; isFocused: boolean }

/** The contents of one wiki type, in its tab of the home screen. */
export const WikiTypeScene = observer(function WikiTypeScene({ id, isFocused }: Props) {
  const { wikiStore } = useStores()
  const lang = useLanguage() as AppLanguageCode
  const section = wikiStore.categorySectionById(id)
  const groups = (section?.listCategory.slice() ?? []) as GroupCategory[]
  const folders = section?.foldersWithoutSection.slice() ?? []
  const documents = section?.relatedDocuments.slice() ?? []
  const hasFooter = folders.length + documents.length > 0
  const hasNothing = !groups.length && !hasFooter && !section?.pickForYou.length

  const reload = useCallback(() => void wikiStore.fetchCategoriesByType(id), [wikiStore, id])
  const { ref, onScroll } = useTabPress(reload, isFocused)

  // The effect must not depend on the loaded groups: it would request a type without groups again and again.
  const isDue = isFocused && !wikiStore.isLoading
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new language loads the contents again
  useEffect(() => {
    const isEmpty = !wikiStore.categorySectionById(id)?.listCategory.length
    // Each visit loads the types first. After that, the stored contents are renewed: they may be months old.
    if (isDue && (isEmpty || wikiStore.types.isLoaded)) reload()
  }, [isDue, reload, lang])

  const renderGroup = useCallback(
    ({ item }: RowInfo<GroupCategory>) => (
      <SectionWithSeeAll title={item.name[lang] ?? ''} showSeeAllButton={false} style={styles.inset}>
        <FolderTiles folders={item.subCategories} lang={lang} />
      </SectionWithSeeAll>
    ),
    [lang],
  )
  return (
    <View style={GlobalStyle.flex}>
      <FlatList<GroupCategory>
        ref={ref}
        data={groups}
        renderItem={renderGroup}
        ListHeaderComponent={<PickForYouHome typeID={id} />}
        ListFooterComponent={
          hasFooter ? <Footer folders={folders} documents={documents} lang={lang} /> : null
        }
        ListEmptyComponent={
          hasNothing && section?.page.isFailed && !section.isLoading ? (
            <CouldNotLoad onRetry={reload} />
          ) : undefined
        }
        showEmptyListMessage={hasNothing && !section?.isLoading}
        emptyListMessage="globalSearch.youAreAllCaughtUp"
        separatorSize="small"
        onRefresh={reload}
        onScroll={onScroll}
        estimatedItemSize={290}
        // Otherwise the list keeps its position when the header grows, which hides the top of the header.
        maintainVisibleContentPosition={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={hasNothing ? undefined : styles.content}
      />
      <FadeLayer isShown={hasNothing && section?.isLoading === true}>
        <View style={styles.cover}>
          <ListCategorySke />
        </View>
      </FadeLayer>
    </View>
  )
})

const styles = StyleSheet.create({
  inset: { paddingHorizontal: Spacing.L },
  content: { paddingBottom: TAB_BAR_REACH },
  cover: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white_01 },
})
