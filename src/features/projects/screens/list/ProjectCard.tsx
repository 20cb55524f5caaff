import { memo } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { MoreVerticalIcon } from '@/design-system/icons/MoreVerticalIcon'
import { PinFillIcon } from '@/design-system/icons/PinFillIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectSummary } from '@/features/assistant'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { ProjectTile } from '../../components/ProjectTile'

type Props = {
  item: ProjectSummary
  isPinned: boolean
  noDescriptionLabel: string
  onPress: (item: ProjectSummary) => void
  onPressMore: (item: ProjectSummary) => void
}

const reach = { top: 10, bottom: 10, left: 14, right: 14 }

/** A project in the list. */
export const ProjectCard = memo(function ProjectCard(props: Props) {
  const { item, isPinned, noDescriptionLabel, onPress, onPressMore } = props
  const { name, description, role, updatedAt } = item
  useLanguage()
  useMinuteOfReturn()
  return (
    <View testID="project-card">
      <Touchable activeOpacity={0.8} style={styles.card} onPress={() => onPress(item)}>
        <ProjectTile name={name} />
        <View style={styles.texts}>
          <View style={[styles.line, styles.besideMore]}>
            <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={1} style={styles.name}>
              {name}
            </BaseText>
            {isPinned ? (
              <PinFillIcon width={14} height={14} color={Colors.grey_04} testID="project-pinned" />
            ) : null}
            {role === 'OWNER' ? null : (
              <View style={styles.badge}>
                <BaseText
                  variant="body2"
                  textColor={Colors.grey_12}
                  multilangKey={
                    role === 'EDITOR' ? 'copilot.project_role_editor' : 'copilot.project_role_viewer'
                  }
                />
              </View>
            )}
          </View>
          <View style={styles.below}>
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              numberOfLines={1}
              style={styles.description}
            >
              {description || noDescriptionLabel}
            </BaseText>
            <BaseText variant="body2" textColor={Colors.grey_05} numberOfLines={1}>
              {updatedAt ? dayjs(updatedAt).fromNow() : ''}
            </BaseText>
          </View>
        </View>
      </Touchable>
      <Touchable
        hitSlop={reach}
        accessibilityLabel={`${translate('general.more')}: ${name}`}
        style={styles.more}
        onPress={() => onPressMore(item)}
      >
        <MoreVerticalIcon width={18} height={18} color={Colors.black_03} />
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  texts: { flex: 1, gap: Spacing.XXXS },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  name: { flexShrink: 1 },
  badge: { paddingHorizontal: Spacing.XS, borderRadius: Radius.XS, backgroundColor: Colors.grey_15 },
  // Leaves space for the "more" button, which is an overlay because buttons must not be nested.
  besideMore: { paddingRight: Spacing.XXL },
  below: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.M },
  description: { flex: 1 },
  more: { position: 'absolute', top: Spacing.M, right: Spacing.L },
})
