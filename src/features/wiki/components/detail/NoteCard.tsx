import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { useTranslateIn } from '@/design-system/text/useTranslateIn'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import { unwrapFigure } from '../../services/formatBriefWiki'
import { type Translated, useShownLang } from './useShownLang'

/** A card with the highlights of a document. */
export const NoteCard = observer(function NoteCard(props: Translated) {
  const { primary, primary_1 } = useTheme()
  const lang = useShownLang(props)
  const translate = useTranslateIn(lang)
  const highLight = props.documentLanguages[lang]?.highLight
  return (
    <View style={[styles.card, { borderLeftColor: primary }]}>
      <BaseText fontStyle="medium" style={[styles.tag, { color: primary, backgroundColor: primary_1 }]}>
        {translate('wiki.document.note')}
      </BaseText>
      {highLight ? <TextCKEditor htmlSource={unwrapFigure(highLight)} width={deviceWidth - 48} /> : null}
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    gap: Spacing.XS,
    marginVertical: Spacing.M,
    padding: Spacing.M,
    paddingRight: Spacing.XS,
    borderLeftWidth: 4,
    borderRadius: 5,
    backgroundColor: Colors.white_01,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.12)',
  },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderRadius: Radius.XS,
    overflow: 'hidden',
  },
})
