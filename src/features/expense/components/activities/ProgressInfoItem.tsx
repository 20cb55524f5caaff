import type { Ref } from 'react'
import { View } from 'react-native'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { FileAttachment } from '@/overlays/attachments/form/FileAttachment'
import { type Measurable, useMeasurable } from '../measurable'

export type ProgressDocument = { fileName: string; size: number; url: string }

type Props = {
  ref?: Ref<Measurable>
  displayName?: string
  jobTitle?: string
  department?: string | null
  comment?: string
  date?: string
  avatar?: string | null
  documents?: readonly ProgressDocument[]
  onPressDoc?: (document: ProgressDocument, position: number) => void
}

/** One entry of a transaction's history, or a comment on a bill. */
export function ProgressInfoItem(props: Props) {
  const { ref, jobTitle = '', department, comment, documents, onPressDoc } = props
  const frame = useMeasurable(ref, {})
  return (
    <View ref={frame} collapsable={false} style={styles.row}>
      <UserAvatar size={40} source={{ uri: props.avatar }} />
      <View style={styles.column}>
        <View style={styles.bubble}>
          <BaseText variant="body1" fontStyle="semi-bold">
            {props.displayName}
          </BaseText>
          <BaseText style={styles.secondary}>{`${jobTitle} ${Symbols.bullet} ${department ?? ''}`}</BaseText>
          {comment ? <BaseText variant="body1">{comment}</BaseText> : null}
        </View>
        <BaseText style={[styles.secondary, styles.date]}>{props.date}</BaseText>
        {documents?.map((document, position) => (
          <FileAttachment
            key={position}
            fileName={document.fileName}
            size={document.size}
            onPress={() => onPressDoc?.(document, position)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS },
  column: { flex: 1, gap: Spacing.XS },
  bubble: {
    gap: Spacing.XXXS,
    padding: Spacing.M,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_3,
  },
  secondary: { color: AppTheme.character_secondary_2 },
  date: { paddingHorizontal: Spacing.M },
})
