import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { AgentDelete } from '@/design-system/icons/AgentDelete'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { useStores } from '@/foundation/state/useStores'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { askToDelete } from '../../askToDelete'

type Props = { projectId: string; canDelete: boolean }

/** The texts that the user has added to the assistant's memory of the open project. */
export const MemoryEdits = observer(function MemoryEdits({ projectId, canDelete }: Props) {
  const { aiChatbotStore: store } = useStores()
  useLanguage()
  useMinuteOfReturn()
  const edits = store.projectMemoryVersions
  const { isFailed, refresh } = store.loads.projectMemoryVersions
  if (!edits.length) return isFailed ? <LoadFailure onRetry={refresh} /> : null

  const clear = () =>
    askToDelete({
      title: 'copilot.project_delete_all_memory_title',
      description: 'copilot.project_delete_all_memory_description',
      confirm: 'copilot.project_delete_all_button',
      onConfirm: () => void store.deleteAllProjectMemory(projectId),
    })
  const remove = (editId: string) =>
    askToDelete({
      title: 'copilot.project_delete_memory_version_title',
      description: 'copilot.project_delete_memory_version_description',
      onConfirm: () => void store.deleteProjectMemoryVersion(projectId, editId),
    })
  return (
    <View style={styles.list}>
      <View style={styles.heading}>
        <BaseText
          variant="subtitle1"
          fontStyle="semi-bold"
          multilangKey="copilot.project_your_edits_count"
          multilangOptions={{ count: edits.length }}
          style={styles.texts}
        />
        {canDelete ? (
          <Button.Text
            multilangLabel="copilot.project_delete_all_button"
            labelStyle={{ color: AppTheme.character_danger }}
            hitSlop={10}
            onPress={clear}
          />
        ) : null}
      </View>
      {edits.map(({ id, input, createdAt }) => (
        <View key={id} testID="memory-edit" style={styles.card}>
          <View style={styles.texts}>
            <BaseText variant="subtitle2">{input}</BaseText>
            <BaseText variant="body2" textColor={Colors.grey_05}>
              {dayjs(createdAt).fromNow()}
            </BaseText>
          </View>
          {canDelete ? (
            <Touchable
              hitSlop={8}
              accessibilityLabel={`${translate('general.delete')}: ${input}`}
              onPress={() => remove(id)}
            >
              <AgentDelete width={20} height={20} color={AppTheme.character_danger} />
            </Touchable>
          ) : null}
        </View>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingBottom: Spacing.XXS },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.M,
  },
  texts: { flex: 1, gap: Spacing.XXS },
})
