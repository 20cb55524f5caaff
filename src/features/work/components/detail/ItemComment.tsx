import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Avatar } from '@/design-system/layout/Avatar'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { HTML_TAG } from '@/foundation/helpers/htmlTags'
import { formatLinkWithoutTagHtml } from '@/foundation/helpers/richText'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { navigate } from '@/foundation/navigation/navigationService'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { TextCKEditor } from '@/overlays/media/TextCKEditor'
import type { ServerTaskHistory } from '../../api/serverRecords'
import { addSrcDomain } from '../../services/display'
import { readJsonRecord } from '../../services/readJson'

/**
 * A note is HTML, or a record with the HTML in `content`, whose image URLs may be relative to `rootDomain`.
 * Notes written in this app are plain text, whose line breaks have to become tags.
 */
function noteHtml(note: unknown, rootDomain?: string) {
  const content = readJsonRecord<{ content?: string }>(note)?.content
  if (content) return addSrcDomain(rootDomain, content)
  const text = typeof note === 'object' ? '' : String(note)
  const html = formatLinkWithoutTagHtml(text)
  return HTML_TAG.test(text) ? html : html.replace(/\r?\n/g, '<br/>')
}

/** One entry in the history of a request. */
export function ItemComment({ entry, rootDomain }: { entry: ServerTaskHistory; rootDomain?: string }) {
  useLanguage()
  useMinuteOfReturn()
  const { Actor, ActorFullName, ActorAvatar, ActionDate, TaskAction, Note } = entry
  const openActor = () => {
    if (typeof Actor === 'string') navigate('userDetail', { domain: Actor.toLowerCase() })
  }
  const action = translate('work.taskAction', {
    context: TaskAction?.Name,
    defaultValue: TaskAction?.DisplayName ?? '',
  })
  const name = ActorFullName || Actor || ''
  return (
    <View testID="work-history-entry" style={styles.row}>
      <Touchable accessibilityLabel={name} onPress={openActor}>
        <Avatar size={PICTURE} source={{ uri: ActorAvatar }} />
      </Touchable>
      <View style={styles.column}>
        <View style={styles.bubble}>
          <Button.Text label={name} labelStyle={styles.name} onPress={openActor} />
          {Note ? <TextCKEditor htmlSource={noteHtml(Note, rootDomain)} width={NOTE_WIDTH} /> : null}
        </View>
        <BaseText textColor={Colors.grey_04}>
          {ActionDate ? `${action} ${Symbols.bullet} ${dayjs(ActionDate).fromNow()}` : action}
        </BaseText>
      </View>
    </View>
  )
}

const PICTURE = 36
const NOTE_WIDTH = deviceWidth - 2 * Spacing.L - PICTURE - Spacing.XS

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS },
  column: { flex: 1, alignItems: 'flex-start', gap: Spacing.XXS },
  bubble: {
    maxWidth: '100%',
    paddingHorizontal: Spacing.S,
    paddingVertical: Spacing.XS,
    borderRadius: 10,
    backgroundColor: Colors.white_04,
  },
  name: { color: Colors.black_03 },
})
