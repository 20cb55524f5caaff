import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TabBar } from '@/design-system/layout/TabBar'
import { NameText } from '@/design-system/text/NameText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { getIconFile } from '@/overlays/attachments/form/getIconFile'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import type { WikiAttachment } from '../../api/serverRecords'
import { type Translated, useShownLang } from './useShownLang'

type Files = { attachments?: WikiAttachment[] | null }

const tabsOf = ({ attachments }: Files) => [
  { key: 'brief', label: translate('wiki.document.briefs') },
  ...(attachments?.length ? [{ key: 'file', label: translate('wiki.document.files') }] : []),
]

type TabsProps = Files & { index: number; onChangeIndex: (index: number) => void }

export function BriefAndFileTabs({ attachments, index, onChangeIndex }: TabsProps) {
  useLanguage()
  return (
    <View style={styles.bar}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
      >
        {tabsOf({ attachments }).map(({ key, label }, place) => (
          <TabBar
            key={key}
            label={label}
            isSelected={place === index}
            onPressTab={() => onChangeIndex(place)}
          />
        ))}
      </ScrollView>
    </View>
  )
}

const BriefComponent = observer(function BriefComponent(props: Translated) {
  const lang = useShownLang(props)
  const brief = props.documentLanguages[lang]?.briefContent
  return brief ? (
    <View style={styles.brief}>
      <TextCKEditor key={lang} htmlSource={brief} width={deviceWidth - 2 * Spacing.L} />
    </View>
  ) : null
})

const FileComponent = ({ attachments }: Files) => (
  <View style={styles.files}>
    {attachments?.map(({ id, name, type, privateURL }) => (
      <Touchable
        key={id}
        style={styles.file}
        onPress={() => navigate('fileViewer', { url: privateURL, title: name })}
      >
        {getIconFile(type)}
        <NameText variant="body1" style={styles.name}>
          {name}
        </NameText>
      </Touchable>
    ))}
  </View>
)

/** What the selected tab shows: the text of a document, or its files. */
export const BriefAndFileContent = ({
  attachments,
  index,
  ...texts
}: Translated & Files & { index: number }) =>
  (tabsOf({ attachments })[index]?.key ?? 'brief') === 'brief' ? (
    <BriefComponent {...texts} />
  ) : (
    <FileComponent attachments={attachments} />
  )

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: Spacing.L,
    backgroundColor: Colors.white_01,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.08)',
  },
  brief: { width: deviceWidth, padding: Spacing.L },
  files: { gap: Spacing.L, padding: Spacing.L },
  file: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  // Lets the text shrink, because a long file name may have no spaces to break at.
  name: { flex: 1, minWidth: 0 },
})
