import { observer } from 'mobx-react-lite'
import { memo, useCallback } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { ClockLineIcon } from '@/design-system/icons/ClockLineIcon'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { runAfterInteractions } from '@/platform/interactions'
import type { RecentData } from '../../model/GlobalSearchStore'
import { useSearchVisit } from '../../model/SearchVisit'
import { HitItem } from '../items/HitItem'

const keyOf = ({ type, key }: RecentData) => (type === 'text-only' ? key : `${type}-${key}`)

const Clock = () => <ClockLineIcon width={24} height={24} color={Colors.grey_05} />
const Remove = () => (
  <View role="img" aria-label={translate('general.delete')}>
    <CloseIcon width={20} height={20} color={Colors.grey_05} />
  </View>
)

const RecentRow = memo(function RecentRow({ recent: { type, key, value } }: { recent: RecentData }) {
  const { onSubmitSearch, removeRecent } = useSearchVisit()
  const isText = type === 'text-only'
  const Hit = useCallback(() => <HitItem source={type} data={value} screenType="recent" />, [type, value])
  return (
    <Button.Shortcut
      background="transparent"
      {...(!isText && aroundHit)}
      Leading={isText ? Clock : undefined}
      title={isText ? String(value) : undefined}
      TitleComponent={isText ? undefined : Hit}
      numberOfLines={1}
      Trailing={Remove}
      onPressTrailing={() => removeRecent(key)}
      onPress={isText ? () => void runAfterInteractions(() => onSubmitSearch(value)) : undefined}
    />
  )
})

const aroundHit = {
  // The hit has its own padding.
  paddingHorizontal: 0,
  paddingVertical: 0,
  style: { paddingRight: Spacing.L },
  // On phones, the texts of a hit have no width unless the hit fills the column. In browsers, the hit is as wide
  // as its texts.
  centralStyle: { alignItems: 'stretch', ...inBrowser({ alignItems: 'flex-start' }) },
} as const

const renderItem = ({ item }: RowInfo<RecentData>) => <RecentRow recent={item} />

const RecentSearchTitle = () => (
  <BaseText variant="subtitle1" fontStyle="medium" multilangKey="general.recentSearch" style={styles.title} />
)

const nothingYet = (
  <ListEmptyView.Search title="general.yourRecentSearchesWillAppearHere" desc="general.noRecentSearches" />
)

/** The recent searches, newest first. */
export const GlobalSearchRecentList = observer(function GlobalSearchRecentList() {
  const { recentDataByModule: recents } = useSearchVisit()
  const { bottom } = useCustomInset()
  return (
    <KeyboardPadding excludeBottomInset={0} style={GlobalStyle.flex}>
      <FlatList
        data={recents}
        renderItem={renderItem}
        keyExtractor={keyOf}
        separatorSize="none"
        ListHeaderComponent={recents.length > 0 ? <RecentSearchTitle /> : null}
        ListEmptyComponent={nothingYet}
        style={styles.list}
        contentContainerStyle={{ paddingBottom: bottom }}
        showsVerticalScrollIndicator={false}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
      />
    </KeyboardPadding>
  )
})

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  title: { paddingHorizontal: Spacing.L },
})
