import type { StackNavigationOptions } from '@react-navigation/stack'
import { observer } from 'mobx-react-lite'
import { useLayoutEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { MovingView } from '@/design-system/layout/MovingView'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { navigate } from '@/foundation/navigation/navigationService'
import { stepBack } from '@/foundation/navigation/stepBack'
import { isUnknown } from '@/foundation/query/lostOrUnknown'
import { withLocalState } from '@/foundation/state/withLocalState'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { LanguageHeaderButton } from '@/overlays/sheets/LanguageHeaderButton'
import { BriefAndFileContent, BriefAndFileTabs } from '../components/detail/BriefAndFile'
import { DocRelatedRequest } from '../components/detail/DocRelatedRequest'
import { DocumentDetailSkeleton } from '../components/detail/DocumentDetailSkeleton'
import { HeaderDocument } from '../components/detail/HeaderDocument'
import { NoteCard } from '../components/detail/NoteCard'
import { OfficeAndStarter } from '../components/detail/OfficeAndStarter'
import { Rating } from '../components/detail/Rating'
import { SuggestArticles } from '../components/detail/SuggestArticles'
import { SupportContact } from '../components/detail/SupportContact'
import { WikiErrorView } from '../components/detail/WikiErrorView'
import type { DocumentDetail } from '../model/DocumentDetail'
import { useDocumentDetailController, useInitDocumentDetailState } from '../model/documentDetailState'
import { useGetDocumentDetail } from '../queries/useGetDocumentDetail'
import { documentFailure } from '../services/documentFailure'

type Props = {
  route: { params?: { id?: string } }
  navigation: {
    setOptions(options: StackNavigationOptions): void
    addListener(event: string, listener: () => void): () => void
  }
}

const testID = TestIDs.documentDetail.screen
const openContact = (contactId?: string | null) => {
  if (contactId) navigate('supportContactDetail', { contactId })
}

/** Adds a header button that offers the languages of the document. Returns the selected language. */
function useLanguageChoice(detail: DocumentDetail | undefined, navigation: Props['navigation']) {
  const { state, changeLang } = useDocumentDetailController()
  const { lang } = state
  useLayoutEffect(() => {
    if (detail && !detail.documentLanguages[state.lang]) changeLang(detail.defaultLang)
  }, [detail, state, changeLang])

  useLayoutEffect(() => {
    if (!detail) return
    const choose = () =>
      showBottomSheet('languages', {
        props: {
          currentDefaultLanguage: lang,
          currentLanguage: lang,
          defaultLanguageList: Object.keys(detail.documentLanguages) as AppLanguageCode[],
          ortherLanguageList: [],
          onChangeLang: changeLang,
        },
      })
    navigation.setOptions({ headerRight: () => <LanguageHeaderButton lang={lang} onPress={choose} /> })
  }, [detail, lang, changeLang, navigation])
  return lang
}

const DocumentPage = observer(function DocumentPage({ route, navigation }: Props) {
  const isStable = useScreenFrameStable(navigation)
  const query = useGetDocumentDetail(route.params?.id ?? '', {
    refetchOnMount: 'always',
    retry: false,
    enabled: isStable,
  })
  const { data, error, refetch } = query
  const lang = useLanguageChoice(data, navigation)
  const [index, setIndex] = useState(0)
  const { bottom } = useCustomInset()

  if (!data && isUnknown(query)) return <DocumentDetailSkeleton testID={testID} />
  if (!data) {
    const failure = documentFailure(error)
    if (!failure) return <CouldNotLoad testID={testID} onRetry={refetch} />
    return (
      <WikiErrorView
        {...failure}
        testID={testID}
        onBack={() => stepBack()}
        onPressSupportContact={openContact}
      />
    )
  }
  const { documentLanguages, defaultLang, attachments, relatedRequests, supportContactId } = data
  const texts = { documentLanguages, defaultLang }
  return (
    <ScreenRootView onRefresh={() => void refetch()}>
      <ScrollView
        scrollsToTop={scrollsToTop}
        testID={testID}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={TABS}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.head}>
          <HeaderDocument {...texts} breadcrumbs={data.breadcrumbs} interactions={data.interactions} />
          <OfficeAndStarter dataApplyFor={data.applyFor} />
          <NoteCard {...texts} />
        </View>
        <BriefAndFileTabs attachments={attachments} index={index} onChangeIndex={setIndex} />
        <View>
          <BriefAndFileContent {...texts} attachments={attachments} index={index} />
          <MovingView>
            <Rating interactions={data.interactions} />
          </MovingView>
          {relatedRequests ? <DocRelatedRequest relatedRequest={relatedRequests} lang={lang} /> : null}
          <MovingView>
            <SupportContact
              supportContactId={supportContactId}
              lang={lang}
              onPressContact={() => openContact(supportContactId)}
            />
          </MovingView>
          <MovingView>
            <SuggestArticles />
          </MovingView>
        </View>
      </ScrollView>
    </ScreenRootView>
  )
})

const TABS = [1]

const DocumentOfRoute = withLocalState(useInitDocumentDetailState, DocumentPage, { valueType: 'hook' })

/** A document of the wiki. */
export default function WikiDocumentDetailScreen(props: Props) {
  return <DocumentOfRoute key={props.route.params?.id} {...props} />
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: Spacing.L, paddingTop: Spacing.M, backgroundColor: Colors.white_01 },
})
