import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { EyeIcon } from '@/design-system/icons/EyeIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { linkTo } from '@/foundation/navigation/openLink'
import { runAfterInteractions } from '@/platform/interactions'
import type { DocumentDetail } from '../../model/DocumentDetail'
import { BreadcrumbWikiDoc } from '../BreadcrumbWikiDoc'
import { type Translated, useShownLang } from './useShownLang'

type Props = Translated & Pick<DocumentDetail, 'breadcrumbs' | 'interactions'>

/** The breadcrumbs, the number of views and the title of a document. */
export const HeaderDocument = observer(function HeaderDocument(props: Props) {
  const { breadcrumbs, interactions, documentLanguages } = props
  const lang = useShownLang(props)
  // The first crumb is the wiki type, the others are folders.
  const open = (index: number) =>
    runAfterInteractions(
      () => void linkTo(index ? 'wiki/category-detail' : 'wiki/type', { id: breadcrumbs[index]?.id }),
    )
  return (
    <>
      <View style={styles.row}>
        {breadcrumbs.length > 0 ? (
          <BreadcrumbWikiDoc
            routes={breadcrumbs.map(({ id, label }) => ({ id, label: label[lang as AppLanguageCode] }))}
            onPressBreadcrumb={open}
          />
        ) : null}
        <SizedBox width={32} />
        <View style={styles.views}>
          <EyeIcon width={17} height={15} color={Colors.grey_05} />
          <BaseText variant="subtitle2" fontStyle="medium">
            {String(interactions.view)}
          </BaseText>
        </View>
      </View>
      <BaseText variant="subtitle1" fontStyle="medium" accessibilityRole="header">
        {documentLanguages[lang]?.title}
      </BaseText>
      <SizedBox height={Spacing.XS} />
    </>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', marginBottom: Spacing.XS },
  views: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
})
