import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { CommentCount } from './CommentCount'

type ActedStatusProps = {
  totalComment: number
  onPress?: () => void
  /** What was done last, if anything. */
  taskActionType?: string
  status?: string
}

/** The end of a task that leaves the person nothing to do. */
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
