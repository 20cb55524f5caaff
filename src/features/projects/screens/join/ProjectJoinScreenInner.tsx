import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { ErrorRoundedIcon } from '@/design-system/icons/ErrorRoundedIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { ProjectFrame } from '../../components/ProjectFrame'

type Props = {
  route: { params: RouteParams['projectJoin'] }
  navigation: { replace(name: 'projectDetail', params: { id: string }): void }
}

/** Redeems the token of a join link and gives way to the project. */
export default function ProjectJoinScreenInner({ route, navigation }: Props) {
  const { token } = route.params
  const { aiChatbotStore } = useStores()
  const { primary } = useTheme()
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    let isStillHere = true
    setHasFailed(false)
    aiChatbotStore
      .joinProjectByInvite(token)
      .then(({ projectId }) => isStillHere && navigation.replace('projectDetail', { id: projectId }))
      .catch(() => isStillHere && setHasFailed(true))
    return () => {
      isStillHere = false
    }
  }, [aiChatbotStore, navigation, token])

  return (
    <ProjectFrame>
      <View role={hasFailed ? 'alert' : 'status'} style={styles.middle}>
        {hasFailed ? (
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
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.M,
    // Optically in the middle of the screen, header and all.
    paddingBottom: Spacing.XXXXXL,
    paddingHorizontal: Spacing.XXXL,
  },
  text: { textAlign: 'center' },
})
