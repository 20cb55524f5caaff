import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { TaskRecord } from '../model/TaskRecord'
import { serviceTagOf } from '../services/display'
import { Status } from './parts/Status'
import { WorkHeader } from './parts/WorkHeader'
import { TaskRequestContent } from './TaskRequestContent'

type WorkCardProps = {
  data: TaskRecord
  onPressCreator: () => void
  /** `imageIndex` is set if an image was pressed. */
  onShowDetail: (imageIndex?: number) => void
  /** The action buttons. */
  children: ReactNode
}

/** A task or request in a list. */
export function WorkCard({ data, onPressCreator, onShowDetail, children }: WorkCardProps) {
  // Re-render when the language changes: the list does not re-render its cards then.
  useLanguage()
  return (
    <View testID="work-card" style={styles.card}>
      <WorkHeader
        creatorName={data.creator.displayName}
        creatorAvatar={data.creator.avatar}
        workTag={serviceTagOf(data)}
        createdTime={data.createdDate}
        containerStyle={styles.header}
        onPressCreatorProfile={onPressCreator}
      />
      <View style={styles.body}>
        <TaskRequestContent data={data} onPress={() => onShowDetail()} onPressImage={onShowDetail} />
        <View style={styles.end}>
          <Status status={data.status} />
          {children}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingTop: Spacing.M, backgroundColor: AppTheme.character_white },
  header: { paddingLeft: Spacing.L },
  body: { paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  end: { paddingTop: Spacing.M },
})
