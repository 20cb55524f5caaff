import { memo, useCallback } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { EventOverviewItem } from '@/features/feed'
import { EventOverview } from '@/features/feed/components'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { Pages } from '@/foundation/query/usePages'
import { useLanguage } from '@/i18n/useLanguage'

type Props = {
  events: Pages<EventOverviewItem>
  onSelectEvent: (event: EventOverviewItem) => void
}

const WIDTH = deviceWidth - 2 * Spacing.L

const styles = StyleSheet.create({
  content: { padding: Spacing.L },
  card: {
    marginBottom: Spacing.L,
    backgroundColor: Colors.white_01,
    boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.08)',
  },
  placeholder: { borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.white_01 },
  lines: { gap: Spacing.XS, padding: Spacing.M },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  failure: { backgroundColor: Colors.transparent },
  end: { alignItems: 'center' },
})

const skeleton = (
  <Skeleton.List
    amount={3}
    template={
      <View style={styles.placeholder}>
        <Skeleton width={WIDTH} height={190} borderRadius={0} />
        <View style={styles.lines}>
          <Skeleton width={WIDTH / 2} height={12} />
          <Skeleton width={WIDTH * 0.7} height={16} />
        </View>
      </View>
    }
  />
)

/** One tab of a group's events. */
export const GroupEventList = memo(function GroupEventList({ events, onSelectEvent }: Props) {
  const lang = useLanguage()
  const { bottom } = useCustomInset()
  const renderItem = useCallback(
    ({ item }: RowInfo<EventOverviewItem>) => (
      <EventOverview
        data={item}
        lang={lang}
        borderRadius={8}
        maxWidth={WIDTH}
        containerStyle={styles.card}
        onPress={() => onSelectEvent(item)}
      />
    ),
    [lang, onSelectEvent],
  )
  // Show the error without its default white background.
  const pages = listOf(events, { errorStyle: styles.failure })
  return (
    <FlatList
      testID="group-event-list"
      {...pages}
      renderItem={renderItem}
      separatorSize="small"
      separatorBackgroundColor={Colors.transparent}
      ListSkeletonComponent={skeleton}
      ListEmptyComponent={
        events.isWaiting
          ? undefined
          : (pages.ListEmptyComponent ?? (
              <View style={styles.empty}>
                <BaseText
                  variant="subtitle2"
                  textColor={Colors.grey_05}
                  multilangKey="orvex.events.noEvent"
                />
              </View>
            ))
      }
      ListFooterComponent={
        !events.isWaiting && events.rows.length > 0 ? (
          <View style={[styles.end, { paddingBottom: bottom }]}>
            <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey="general.youCaughtUp" />
          </View>
        ) : undefined
      }
      estimatedItemSize={320}
      contentContainerStyle={styles.content}
    />
  )
}, isEqual)
