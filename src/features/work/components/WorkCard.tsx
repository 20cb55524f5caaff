import type { ReactNode } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { TaskRecord } from '../model/TaskRecord'
import { serviceTagOf } from '../services/display'
import { Status } from './parts/Status'
import { WorkHeader } from './parts/WorkHeader'
import { TaskRequestContent } from './TaskRequestContent'

type WorkCardProps = {
  data: TaskRecord
  onPressCreator: () => void
  /** With the place of a pressed picture. */
  onShowDetail: (imageIndex?: number) => void
  /** What can be done with it. */
  children: ReactNode
}

/** A task or request in a list. */
export function WorkCard({ data, onPressCreator, onShowDetail, children }: WorkCardProps) {
  // Lists keep their cards when the language changes.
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

const styles = StyleSheet.create((theme) => ({
  card: { paddingTop: Spacing.M, backgroundColor: theme.character_white },
  header: { paddingLeft: Spacing.L },
  body: { paddingTop: Spacing.M, paddingHorizontal: Spacing.L },
  end: { paddingTop: Spacing.M },
}))
