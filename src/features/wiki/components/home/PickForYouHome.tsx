import { observer } from 'mobx-react-lite'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { DocumentsSection } from '../DocumentsSection'
import { openDocument } from '../openDocument'

const SHOWN = 4

/** The first few documents that the company recommends to the user. */
export const PickForYouHome = observer(function PickForYouHome({ typeID }: { typeID: string }) {
  const lang = useLanguage()
  const picks = useStores().wikiStore.categorySectionById(typeID)?.pickForYou.slice() ?? []
  if (!picks.length) return null
  return (
    <DocumentsSection
      documents={picks.slice(0, SHOWN)}
      lang={lang}
      listPaddingHorizontal={Spacing.L}
      headerTitle={translate('wiki.pickForYou')}
      headerSectionStyle={styles.header}
      isShowSeeAll={picks.length > SHOWN}
      onPressItem={openDocument}
      onPressSeeAll={() => navigate('pickForYou', { data: picks })}
    />
  )
})

const styles = StyleSheet.create({ header: { paddingHorizontal: Spacing.L } })
