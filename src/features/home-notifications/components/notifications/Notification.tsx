import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { getAuthKey } from '@/foundation/storage/appStorage'
import type { NotificationItem } from '../../model/NotificationModel'
import { actionLabel, NotificationActionButton } from './NotificationActionButton'
import { NotificationIcon } from './NotificationIcon'
import { TimeAgo } from './TimeAgo'

type Props = {
  data: NotificationItem
  lang?: string
  onPress: (notification: NotificationItem) => void
  onAction: (notification: NotificationItem) => void
}

/** A notification in the list, with its time and, for some types, an action button. */
export const Notification = observer(function Notification({ data, lang = 'en', onPress, onAction }: Props) {
  const { primary_1 } = useTheme()
  const { templateId, anniversary, reaction, content, fromUser, toUser } = data
  const sentence = content[lang as AppLanguageCode]
  const action = {
    templateId,
    anniversary,
    isFullConnect: data.isConnectTogether,
    isNotiTargetBySelf: toUser?.userId === getAuthKey('@USERID'),
  }
  return (
    <Touchable
      // Screen readers cannot reach a button inside another button.
      accessibilityRole={actionLabel(action) ? 'none' : 'button'}
      testID="notification"
      style={[styles.row, data.isViewed ? styles.viewed : { backgroundColor: primary_1 }]}
      onPress={() => onPress(data)}
    >
      <View style={styles.person}>
        <UserAvatar size={48} source={{ uri: fromUser?.avatar }} />
        <View style={styles.icon}>
          <NotificationIcon templateId={templateId} reaction={reaction} anniversary={anniversary} />
        </View>
      </View>
      <View style={styles.text}>
        <TextHighlighter
          text={sentence?.message ?? ''}
          boldWords={(sentence?.boldWords ?? []).filter(Boolean).map(String)}
          numberOfLines={3}
          style={styles.sentence}
          highlightStyle={styles.bold}
        />
        <NotificationActionButton {...action} onPress={() => onAction(data)} />
        <TimeAgo time={data.createdTime} />
      </View>
    </Touchable>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.M, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  viewed: { backgroundColor: Colors.white_01 },
  person: { width: 48, height: 48 },
  icon: {
    position: 'absolute',
    right: -Spacing.XXXS,
    bottom: -Spacing.XXXS,
    minWidth: 22,
    minHeight: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: Colors.white_01,
  },
  text: { flex: 1, gap: Spacing.XXS },
  sentence: { fontSize: FontSize.MS, lineHeight: 18 },
  bold: { fontFamily: FontFamily.semiBold, lineHeight: 20 },
})
