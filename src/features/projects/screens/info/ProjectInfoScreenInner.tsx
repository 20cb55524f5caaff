import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { FolderOpenIcon } from '@/design-system/icons/FolderOpenIcon'
import { UserIcon } from '@/design-system/icons/UserIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ProjectCapacity } from '@/features/assistant'
import { formatFileSize } from '@/foundation/helpers/figures'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { push } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { AccessLine } from '../../components/AccessLine'
import { MemoryBadge } from '../../components/MemoryBadge'
import { ProjectFrame } from '../../components/ProjectFrame'
import { editLatest } from '../../editLatest'
import { useOpenProject } from '../../hooks/useOpenProject'

export type ProjectInfoParams = { id: string; name?: string }

type SectionProps = {
  title: TextKey
  Icon?: IconComponent
  /** Beside the title. */
  mark?: ReactNode
  children: ReactNode
  onPress: () => void
}

const Section = ({ title, Icon, mark, children, onPress }: SectionProps) => (
  <Touchable activeOpacity={0.8} style={[styles.section, styles.row]} onPress={onPress}>
    <View style={styles.texts}>
      <View style={styles.title}>
        {Icon ? <Icon width={18} height={18} color={Colors.black_03} /> : null}
        <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey={title} />
        {mark}
      </View>
      {children}
    </View>
    <ChevronRight width={14} height={14} color={Colors.grey_05} />
  </Touchable>
)

function filesLine(capacity?: ProjectCapacity) {
  if (!capacity) return translate('copilot.project_zero_files')
  const { usedFiles: used, maxFiles: max, usedBytes } = capacity
  const size = usedBytes > 0 ? formatFileSize(usedBytes) : translate('copilot.project_zero_kb')
  return translate('copilot.project_files_summary', { used, max, size })
}

/** A project's instructions, memory, files and members. */
export const ProjectInfoScreenInner = observer(function ProjectInfoScreenInner(props: {
  route: { params: ProjectInfoParams }
}) {
  const { id, name = '' } = props.route.params
  const { bottom } = useCustomInset()
  useLanguage()
  const { detail, isViewer, visibility, memberCount, capacity, state } = useOpenProject(id)
  const instructions = detail?.instructions?.trim()
  const [edit, isOpeningSheet] = useOneCall(async () => {
    if (!detail) return
    await editLatest(detail, ({ instructions }) =>
      showBottomSheet('editProjectInstructions', {
        props: { projectId: detail.id, initialValue: instructions ?? '' },
      }),
    )
  })
  return (
    <ProjectFrame title={name} state={state}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + Spacing.L }}
      >
        <View style={styles.section}>
          <View style={styles.heading}>
            <BaseText
              variant="subtitle1"
              fontStyle="semi-bold"
              multilangKey="copilot.project_instructions_label"
            />
            {isViewer ? null : (
              <Button.Icon
                icon="EditPencilOutline"
                iconColor={Colors.black_03}
                hitSlop={10}
                disabled={isOpeningSheet}
                accessibilityLabel={translate('general.edit')}
                onPress={edit}
              />
            )}
          </View>
          {instructions ? (
            <BaseText variant="subtitle2">{instructions}</BaseText>
          ) : (
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_no_instructions_content"
            />
          )}
        </View>
        <Section
          title="copilot.project_memory_title"
          mark={<MemoryBadge visibility={visibility} />}
          onPress={() => push('projectMemory', { id })}
        >
          <BaseText
            variant="subtitle2"
            textColor={Colors.grey_05}
            multilangKey="copilot.project_memory_description"
          />
        </Section>
        <Section
          title="copilot.project_files_title"
          Icon={FolderOpenIcon}
          onPress={() => push('projectFiles', { id })}
        >
          <BaseText variant="subtitle2" textColor={Colors.grey_05}>
            {filesLine(capacity)}
          </BaseText>
        </Section>
        <Section
          title="copilot.project_members_title"
          Icon={UserIcon}
          onPress={() => push('projectMembers', { id, name })}
        >
          <AccessLine visibility={visibility} memberCount={memberCount} />
        </Section>
      </ScrollView>
    </ProjectFrame>
  )
})

export default ProjectInfoScreenInner

const styles = StyleSheet.create({
  section: {
    gap: Spacing.XS,
    padding: Spacing.L,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.separator,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flex: 1, gap: Spacing.XXS },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
