import { memo, useCallback, useState } from 'react'
import { Text, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { FlatList } from '@/design-system/lists/FlatList'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'
import type { CatalogueEntry } from '../types'

type Post = { id: number; name: string; text: string; hue: number; isLiked: boolean }

const SENTENCE = 'The new canteen opens on Monday, and everybody is invited to taste the menu. '

const posts: Post[] = Array.from({ length: 5000 }, (_, id) => ({
  id,
  name: `Colleague ${id + 1}`,
  text: SENTENCE.repeat(1 + ((id * 7) % 9)),
  hue: (id * 47) % 360,
  isLiked: false,
}))

const picture = (hue: number) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="320" height="200"><rect width="320" height="200" fill="hsl(${hue},60%,75%)"/><circle cx="90" cy="90" r="50" fill="hsl(${hue},70%,55%)"/></svg>`,
  )}`,
})

// The number of renders of each row, for the browser tests.
const draws: Record<number, number> = {}
;(globalThis as { __rowDraws?: Record<number, number> }).__rowDraws = draws

const Row = memo(function Row({ post, onLike }: { post: Post; onLike: (id: number) => void }) {
  draws[post.id] = (draws[post.id] ?? 0) + 1
  return (
    <View testID={`row-${post.id}`} style={styles.row}>
      <BaseText variant="subtitle2" fontStyle="medium">
        {post.name}
      </BaseText>
      <BaseText variant="body1">{post.text}</BaseText>
      {post.id % 2 === 0 ? <SmartImage source={picture(post.hue)} imageStyle={styles.picture} /> : null}
      <Button.Text
        testID={`like-${post.id}`}
        label={post.isLiked ? 'Liked' : 'Like'}
        onPress={() => onLike(post.id)}
      />
    </View>
  )
})

function LongList() {
  const [rows, setRows] = useState(posts)
  const onLike = useCallback(
    (id: number) =>
      setRows((before) =>
        before.map((post) => (post.id === id ? { ...post, isLiked: !post.isLiked } : post)),
      ),
    [],
  )
  const renderItem = useCallback(({ item }: { item: Post }) => <Row post={item} onLike={onLike} />, [onLike])
  return (
    <View style={styles.window}>
      <FlatList testID="long-list" data={rows} renderItem={renderItem} separatorSize="small" />
    </View>
  )
}

function PagedList() {
  const [pages, setPages] = useState(1)
  const [isLoading, setIsLoading] = useState(false)
  const [pulls, setPulls] = useState(0)
  const load = useCallback(() => {
    setIsLoading(true)
    setTimeout(() => {
      setPages((count) => Math.min(5, count + 1))
      setIsLoading(false)
    }, 300)
  }, [])
  const hasNextPage = pages < 5
  const onRefresh = useCallback(() => setPulls((count) => count + 1), [])
  return (
    <View style={styles.window}>
      <Text testID="pulls">{pulls} pulls</Text>
      <FlatList
        testID="paged-list"
        data={posts.slice(0, pages * 12)}
        renderItem={({ item }) => (
          <View style={styles.row}>
            <BaseText variant="body1">{item.name}</BaseText>
          </View>
        )}
        isLoading={isLoading}
        hasNextPage={hasNextPage}
        onEndReached={() => hasNextPage && !isLoading && load()}
        listEndIndicatorVisible
        separatorSize="line"
        onRefresh={onRefresh}
      />
    </View>
  )
}

export const entries: CatalogueEntry[] = [
  { name: '5,000 posts of different heights', render: () => <LongList /> },
  { name: 'Pages, end marker and pull-to-refresh', render: () => <PagedList /> },
]

const styles = StyleSheet.create({
  window: { height: 560, borderWidth: 1, borderColor: Colors.border },
  row: { padding: Spacing.L, gap: Spacing.XS, backgroundColor: Colors.white_01, alignItems: 'flex-start' },
  picture: { width: '100%', height: 180, borderRadius: 8, alignSelf: 'stretch' },
})
