import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { RefreshScrollView } from '@/design-system/lists/RefreshScrollView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { WorkHistory } from '../../components/detail/WorkHistory'
import { Status } from '../../components/parts/Status'
import { WorkHeader } from '../../components/parts/WorkHeader'
import { TaskRequestContent } from '../../components/TaskRequestContent'
import type { TaskRecord } from '../../model/TaskRecord'
import type { useQueryTaskDetail } from '../../queries/useTaskDetail'
import { serviceTagOf } from '../../services/display'
import { useImageHandler } from './useImageHandler'

type WorkDetailProps = {
  query: ReturnType<typeof useQueryTaskDetail>
  /** The index of the image to open at once. */
  imageIndex?: number
  testID: string
  onPressCreator: (domain: string) => void
  /** The screen that shows all items of a request. */
  itemRoute: 'itemDetail' | 'requestItemDetail'
  purchaseRoute: 'purchaseItemDetail' | 'requestPurchaseItemDetail'
  /** Shown while the record is loading, and if it does not exist. */
  placeholder: ReactNode
  renderActions: (task: TaskRecord) => ReactNode
}

/** The content, the actions and the history of a task or request. */
export function WorkDetail(props: WorkDetailProps) {
  const { query, testID, itemRoute, purchaseRoute } = props
  const { record: task, isFailed, isFetching, isFetchedAfterMount, refresh } = query
  useLanguage()
  const { bottom } = useCustomInset()
  const showImage = useImageHandler(task, props.imageIndex)

  if (!task) {
    return (
      <ScreenRootView onRefresh={refresh} isFailed={isFailed}>
        {props.placeholder}
      </ScreenRootView>
    )
  }
  return (
    <ScreenRootView testID={testID} onRefresh={refresh}>
      <RefreshScrollView
        refreshing={isFetching && isFetchedAfterMount}
        onRefresh={refresh}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingTop: Spacing.M, paddingBottom: bottom }}
      >
        {isFailed ? <LoadFailure onRetry={refresh} style={styles.failure} /> : null}
        <WorkHeader
          creatorName={task.creator.displayName}
          creatorAvatar={task.creator.avatar}
          workTag={serviceTagOf(task)}
          createdTime={task.createdDate}
          containerStyle={styles.header}
          onPressCreatorProfile={() => props.onPressCreator(task.creator.domain?.toLowerCase() ?? '')}
        />
        <View style={styles.body}>
          <TaskRequestContent
            data={task}
            onPressImage={showImage}
            onSeeAll={(data) => navigate(itemRoute, { data, workflowId: task.WorkflowID?.Value ?? '' })}
            onSeePurchase={(data) => navigate(purchaseRoute, { data })}
          />
          <View style={styles.status}>
            <Status status={task.status} />
          </View>
          {props.renderActions(task)}
          <WorkHistory work={task} />
        </View>
      </RefreshScrollView>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  failure: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.M },
  header: { paddingLeft: Spacing.L },
  body: { paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  status: { paddingTop: 12 },
})
