import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { CommentCount } from './CommentCount'

type ActedStatusProps = {
  totalComment: number
  onPress?: () => void
  /** The last action on the task, if any. */
  taskActionType?: string
  status?: string
}

/** The footer of a task that the user cannot act on. */
export function ActedStatus({ totalComment, onPress, taskActionType, status }: ActedStatusProps) {
  if (taskActionType && !status) return null
  return (
    <View style={styles.bar}>
      <CommentCount count={totalComment} onPress={onPress} />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    paddingVertical: 12,
    borderTopWidth: 0.5,
    borderTopColor: Colors.grey_10,
  },
})
