import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import { FolderOpenIcon } from '@/design-system/icons/FolderOpenIcon'
import { MoreOptionIcon } from '@/design-system/icons/MoreOptionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ProjectFolder } from '@/features/assistant'

type Props = {
  /** Missing for the section of unfiled files. */
  folder?: ProjectFolder
  count: number
  isOpen: boolean
  onToggle: () => void
  /** If missing, the button for the folder's actions is hidden. */
  onPressMore?: () => void
}

/** The header of a folder. Pressing it collapses or expands the folder. */
export function SectionRow({ folder, count, isOpen, onToggle, onPressMore }: Props) {
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View testID="project-folder" style={styles.row}>
      <Touchable aria-expanded={isOpen} style={styles.head} onPress={onToggle}>
        <Chevron width={12} height={12} color={Colors.grey_05} />
        {folder ? <FolderOpenIcon width={18} height={18} color={Colors.black_03} /> : null}
        <BaseText
          variant="subtitle2"
          fontStyle="semi-bold"
          numberOfLines={1}
          multilangKey={folder ? undefined : 'copilot.project_unfiled_section'}
          style={styles.name}
        >
          {folder?.name}
        </BaseText>
        <BaseText textColor={Colors.grey_05}>{count}</BaseText>
      </Touchable>
      {folder && onPressMore ? (
        <Touchable
          hitSlop={8}
          accessibilityLabel={`${translate('general.more')} ${folder.name}`}
          onPress={onPressMore}
        >
          <MoreOptionIcon width={18} height={18} color={Colors.grey_05} />
        </Touchable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingRight: Spacing.M },
  head: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    minHeight: 48,
    paddingLeft: Spacing.M,
  },
  name: { flexShrink: 1 },
})
