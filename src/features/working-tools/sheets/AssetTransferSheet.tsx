import { useCallback, useState } from 'react'
import { Animated, View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { HeaderSearch } from '@/design-system/inputs/HeaderSearch'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { firstColleagues, type UserOverviewRecord } from '@/features/profiles'
import { UserOverview } from '@/features/profiles/components'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useTextSearch } from '@/foundation/query/useTextSearch'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { Separator } from '../components/Separator'
import type { Recipient } from '../model/requestForm'

export type AssetTransferSheetProps = {
  /** The current choice. */
  initData?: Recipient
  onSelectUser: (person: Recipient) => void
  maxHeightAnimated?: MaxHeightAnimated
}

const colleagues = firstColleagues(20)
const skeleton = <Skeleton.List amount={15} template={<Skeleton.Overview isRoundedImage />} />
const keyOf = ({ domain, userId }: UserOverviewRecord) => String(domain ?? userId)
const Line = () => <Separator horizonSpacer={0} />

/** A search for the colleague who will receive the assets. */
export function AssetTransferSheet({ initData, onSelectUser, maxHeightAnimated }: AssetTransferSheetProps) {
  const { bottom } = useCustomInset()
  const [keyword, setKeyword] = useState('')
  const { found, isSearching, isFailed, retry } = useTextSearch(colleagues, keyword)

  const renderItem = useCallback(
    ({ item }: RowInfo<UserOverviewRecord>) => (
      <UserOverview
        showRadioIcon
        profile={item}
        isSelected={item.userId === initData?.userId}
        hasBorderBottom={false}
        onPress={(person) => {
          hideBottomSheet()
          onSelectUser(person as Recipient)
        }}
      />
    ),
    [initData, onSelectUser],
  )
  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <View style={styles.column}>
        <BaseText
          variant="h3"
          fontStyle="medium"
          multilangKey="workingTool.transferForm.transferTo"
          style={styles.heading}
        />
        <Separator horizonSpacer={0} />
        <View style={styles.search}>
          <HeaderSearch
            isShowChevronLeft={false}
            placeholder={translate('orvex.searchExternalGroup.searchColleague')}
            onTextChangeDebounce={setKeyword}
            onClearTextSearch={() => setKeyword('')}
            inputProps={{ returnKeyType: 'done', prefix: <SearchIcon color={Colors.grey_05} /> }}
          />
        </View>
        <FlatList
          // Remounts the list for each search text, so that it starts at the top.
          key={keyword}
          nestedScrollEnabled
          data={found}
          renderItem={renderItem}
          keyExtractor={keyOf}
          isLoading={isSearching}
          ListSkeletonComponent={skeleton}
          ListEmptyComponent={isFailed && !isSearching ? <LoadFailure onRetry={retry} /> : undefined}
          emptyContentType="search-result"
          ItemSeparatorComponent={Line}
          estimatedItemSize={76}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: bottom }}
        />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, height: deviceHeight * 0.9, paddingTop: Spacing.L },
  heading: { marginHorizontal: Spacing.L, marginBottom: Spacing.L },
  search: { marginTop: Spacing.L, marginBottom: Spacing.XS },
  list: { flex: 1 },
})
