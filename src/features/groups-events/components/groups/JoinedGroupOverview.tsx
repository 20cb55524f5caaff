import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import type { GroupOverview } from '../../model/GroupRecord'

type Props = { groupData: GroupOverview; onPress: (groupId: string) => void }

/** A group in a list, with the time since its last activity. */
export const JoinedGroupOverview = memo(function JoinedGroupOverview({ groupData, onPress }: Props) {
  useLanguage()
  useMinuteOfReturn()
  const { id, name, avatar, lastActive } = groupData
  return (
    <Touchable activeOpacity={1} testID="joined-group" style={styles.row} onPress={() => onPress(id)}>
      <UserAvatar source={{ uri: avatar }} />
      <View style={styles.texts}>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {name}
        </BaseText>
        <BaseText textColor={Colors.grey_05}>{lastActive ? dayjs(lastActive).fromNow() : ''}</BaseText>
      </View>
      <ChevronRight width={14} height={14} color={Colors.grey_05} />
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingVertical: Spacing.S },
  texts: { flex: 1 },
})
