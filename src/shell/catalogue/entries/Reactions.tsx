import { useState } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import {
  EmojiReactedList,
  ReactPostButton,
  RenderEmojiSVG,
  UserInteractionBox,
} from '@/features/feed/components'
import { EmojisData } from '@/foundation/constants/AppConstants'
import type { CatalogueEntry } from '../types'

const summary = {
  total: 21,
  reactions: [
    { key: 'love', value: 12 },
    { key: 'cheer', value: 5 },
    { key: 'like', value: 3 },
    { key: 'wow', value: 1 },
  ],
}

function ReactButton({ atEnd = false }) {
  const [sent, setSent] = useState<string[]>([])
  const reaction = sent.at(-1)
  return (
    <View style={atEnd ? styles.atEnd : styles.atStart}>
      <ReactPostButton
        emojiReacted={reaction === 'remove' ? undefined : reaction}
        onSubmitReaction={(action) => setSent([...sent, action])}
      />
      <BaseText testID="sent">{sent.join(' ')}</BaseText>
    </View>
  )
}

const Space = () => <View style={styles.space} />

export const entries: CatalogueEntry[] = [
  {
    name: 'Icons',
    render: () => (
      <View style={styles.row}>
        {EmojisData.map(({ id }) => (
          <RenderEmojiSVG key={id} emoji={id} background padding={8} />
        ))}
        <RenderEmojiSVG emoji="cheer" />
        <RenderEmojiSVG emoji="all" />
      </View>
    ),
  },
  {
    name: 'Summary',
    render: () => (
      <View style={styles.row}>
        <EmojiReactedList data={summary} />
        <EmojiReactedList data={summary} reverse />
      </View>
    ),
  },
  {
    name: 'Box',
    render: () => (
      <View style={styles.card}>
        <UserInteractionBox
          postId="1"
          groupId="1"
          reactions={summary}
          numberOfComment={7}
          totalView={1250}
          hasBorderBottom
        />
      </View>
    ),
  },
  {
    name: 'Box without interaction',
    render: () => (
      <UserInteractionBox
        postId="2"
        groupId="1"
        reactions={summary}
        numberOfComment={1}
        enableTotalCommentPress={false}
        enableInteraction={false}
      />
    ),
  },
  { name: 'Button', render: () => <ReactButton /> },
  { name: 'Button at the right edge', render: () => <ReactButton atEnd /> },
  // Makes the page long enough to scroll.
  { name: 'Space', render: () => <Space /> },
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { marginHorizontal: -16 },
  atStart: { alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  space: { height: 800 },
})
