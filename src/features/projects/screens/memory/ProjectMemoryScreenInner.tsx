import { useFocusEffect } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback } from 'react'
import { ScrollView, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { MemoryBadge } from '../../components/MemoryBadge'
import { ProjectFrame } from '../../components/ProjectFrame'
import { useOpenProject } from '../../hooks/useOpenProject'
import { MemoryEdits } from './MemoryEdits'

/** What the assistant remembers of the user's chats in a project. */
export const ProjectMemoryScreenInner = observer(function ProjectMemoryScreenInner(props: {
  route: { params: { id: string } }
}) {
  const { id } = props.route.params
  const { bottom } = useCustomInset()
  const { primary } = useTheme()
  useLanguage()
  useMinuteOfReturn()
  const { store, isViewer, visibility, state } = useOpenProject(id, { needs: 'projectMemory' })
  useFocusEffect(
    useCallback(() => {
      void store.loadProjectMemory(id)
      void store.loadProjectMemoryVersions(id)
    }, [store, id]),
  )
  const summary = store.projectMemorySummary?.trim()
  const updatedAt = store.projectMemoryUpdatedAt

  return (
    <ProjectFrame txTitle="copilot.project_memory_title" state={state}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + Spacing.L }]}
      >
        <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey="copilot.project_memory_note" />
        <View style={styles.state}>
          <MemoryBadge visibility={visibility} />
          {updatedAt ? (
            <BaseText
              variant="body2"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_memory_updated_at"
              multilangOptions={{ time: dayjs(updatedAt).fromNow() }}
            />
          ) : null}
        </View>
        <View style={styles.card}>
          {summary ? (
            <BaseText variant="subtitle2">{summary}</BaseText>
          ) : (
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_memory_empty"
            />
          )}
          {isViewer ? null : (
            <Touchable
              hitSlop={8}
              style={styles.edit}
              onPress={() => showBottomSheet('addProjectMemory', { props: { projectId: id } })}
            >
              <EditPencilOutline width={16} height={16} color={primary} />
              <BaseText
                variant="subtitle2"
                fontStyle="medium"
                textColor={primary}
                multilangKey="copilot.project_edit_memory_button"
              />
            </Touchable>
          )}
        </View>
        <MemoryEdits projectId={id} canDelete={!isViewer} />
      </ScrollView>
    </ProjectFrame>
  )
})

export default ProjectMemoryScreenInner

const styles = StyleSheet.create({
  content: { gap: Spacing.L, padding: Spacing.L },
  state: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  card: {
    gap: Spacing.L,
    padding: Spacing.L,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
  edit: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: Spacing.XXS },
})
