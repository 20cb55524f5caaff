import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { CouldNotLoad } from '@/design-system/feedback/CouldNotLoad'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ErrorRoundedIcon } from '@/design-system/icons/ErrorRoundedIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { GoneError } from '@/foundation/http/isMissing'
import { isRefused } from '@/foundation/http/isRefused'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { Load } from '@/foundation/state/Load'
import { useStores } from '@/foundation/state/useStores'
import { ProjectFrame } from '../../components/ProjectFrame'

type Props = {
  route: { params: RouteParams['projectJoin'] }
  navigation: { replace(name: 'projectDetail', params: { id: string }): void }
}

/** Joins a project with the token of a join link, then replaces itself with the project's screen. */
const ProjectJoinScreenInner = observer(function ProjectJoinScreenInner({ route, navigation }: Props) {
  const { token } = route.params
  const { aiChatbotStore } = useStores()
  const { primary } = useTheme()
  const [load] = useState(() => new Load())

  useEffect(() => {
    const join = () =>
      aiChatbotStore.joinProjectByInvite(token).catch((error) => {
        throw isRefused(error) ? new GoneError() : error
      })
    void load.ask(join, ({ projectId }) => navigation.replace('projectDetail', { id: projectId }))
    return () => load.forget()
  }, [aiChatbotStore, navigation, token, load])

  if (load.isFailed) {
    return (
      <ProjectFrame>
        <CouldNotLoad onRetry={load.refresh} />
      </ProjectFrame>
    )
  }
  return (
    <ProjectFrame>
      <View role={load.isGone ? 'alert' : 'status'} style={styles.middle}>
        {load.isGone ? (
          <>
            <ErrorRoundedIcon width={40} height={40} />
            <BaseText
              variant="h4"
              fontStyle="semi-bold"
              multilangKey="copilot.project_join_failed_title"
              style={styles.text}
            />
            <BaseText
              variant="body1"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_join_failed_description"
              style={styles.text}
            />
          </>
        ) : (
          <>
            <LoadingCustom size={40} tintColor={primary} />
            <BaseText variant="body1" multilangKey="copilot.project_joining" />
          </>
        )}
      </View>
    </ProjectFrame>
  )
})

export default ProjectJoinScreenInner

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.M,
    // Centres the content on the whole screen, including the header.
    paddingBottom: Spacing.XXXXXL,
    paddingHorizontal: Spacing.XXXL,
  },
  text: { textAlign: 'center' },
})
