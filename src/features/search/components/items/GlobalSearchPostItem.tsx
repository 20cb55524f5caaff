import { observer } from 'mobx-react-lite'
import { memo, useMemo } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { Feed } from '@/features/feed/components'
import { decodeHtmlToMessage, formatMentionTextToHTML } from '@/foundation/helpers/richText'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { PostHit } from '../../model/hits'
import { type SearchScreenType, useSearchVisit } from '../../model/SearchVisit'

type Props = { data: PostHit; screenType?: SearchScreenType; style?: StyleProp<ViewStyle> }

/** The text of a post in the app language, or in the first language that has one. */
function messageIn({ multilangContent: content = {}, mention = {} }: PostHit, language: string) {
  const messages = [content[language as keyof typeof content], ...Object.values(content)]
  const message = messages.find((each) => each?.message)?.message ?? ''
  return decodeHtmlToMessage(formatMentionTextToHTML(message, mention))
}

const SuggestedPost = observer(function SuggestedPost({ data }: Props) {
  const visit = useSearchVisit()
  const language = useLanguage()
  const message = useMemo(() => messageIn(data, language), [data, language])
  return (
    <Touchable
      style={styles.row}
      onPress={() => {
        requestAnimationFrame(() => visit.saveRecentText(message))
        push('postDetail', { id: data.id })
      }}
    >
      <SearchIcon width={20} color={Colors.grey_05} />
      <TextHighlighter
        text={message}
        boldWords={[visit.textSearch]}
        numberOfLines={1}
        style={styles.text}
        highlightStyle={styles.found}
      />
    </Touchable>
  )
})

/** A found post: one line in suggestions and recent searches, the whole card in the results. */
export const GlobalSearchPostItem = memo(function GlobalSearchPostItem(props: Props) {
  const { data, screenType, style } = props
  const appLang = useLanguage()
  if (screenType === 'suggestion' || screenType === 'recent') return <SuggestedPost {...props} />
  return <Feed data={data} appLang={appLang} isConnected isShowDestination isShowOnNewsFeed style={style} />
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.XS,
  },
  text: { flex: 1, fontSize: FontSize.MS, lineHeight: 20 },
  found: { fontFamily: FontFamily.bold },
})
