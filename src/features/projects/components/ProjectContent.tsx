import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { AgentProjectIcon } from '@/design-system/icons/AgentProjectIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import type { ProjectState } from '../hooks/useOpenProject'
import { ProjectEmpty } from './ProjectEmpty'

type Props = Partial<ProjectState> & { children?: ReactNode }

/** Shows its children only once the project has loaded: before that they would show wrong values. */
export function ProjectContent({ isGone, isFailed, isWaiting, retry, children }: Props) {
  const { primary } = useTheme()
  if (isGone) return <ProjectEmpty Icon={AgentProjectIcon} text="copilot.artifact_load_failed_desc" />
  if (isFailed) return <CouldNotLoad onRetry={retry} />
  if (!isWaiting) return children
  return (
    <View role="status" aria-label={translate('general.loading')} style={styles.waiting}>
      <LoadingCustom size={32} tintColor={primary} />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
