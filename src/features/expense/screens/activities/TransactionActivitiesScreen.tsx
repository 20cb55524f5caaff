import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import Svg, { Circle, Rect } from 'react-native-svg'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { useScreenFrameStable } from '@/foundation/hooks/useScreenFrameStable'
import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { ActivitiesProgress } from '../../components/activities/ActivitiesProgress'
import { type ProgressDocument, ProgressInfoItem } from '../../components/activities/ProgressInfoItem'
import { ExpenseStatusBox } from '../../components/ExpenseStatusBox'
import type { Measurable } from '../../components/measurable'
import { SummaryCard } from '../../components/SummaryCard'
import { ENTRY_GAP, type Frame, type Mark, timelineMarks } from './timeline'

const RAIL = 20
const APPEARING = fadeIn(300)

type Props = {
  route: { params: RouteParams['transactionActivities'] }
  navigation: Parameters<typeof useScreenFrameStable>[0]
}

const openDocument = ({ url, fileName }: ProgressDocument) => navigate('fileViewer', { url, title: fileName })

const frameOf = (entry: Measurable, column: View) =>
  new Promise<Frame>((resolve, reject) =>
    entry.measureLayout(column, (_x, y, _width, height) => resolve({ y, height }), reject),
  )

/** The progress and the history of a transaction. */
const TransactionActivitiesScreen = observer(function TransactionActivitiesScreen(props: Props) {
  const { route, navigation } = props
  const { id, status } = route.params
  const { expenseStore } = useStores()
  const detail = id === undefined ? undefined : expenseStore.transactionDetailById(id)
  // Prefer the store: the history may have been loading when the caller opened this screen.
  const historyData = detail?.historyActivities ?? route.params.historyData
  const currentStep = detail?.currentStep ?? route.params.currentStep
  const footerSpace = useFooterSpace()
  const column = useRef<View>(null)
  const entries = useRef(new Map<number, Measurable>())
  const [marks, setMarks] = useState<Mark[]>([])

  const measure = async () => {
    const { current } = column
    if (!current) return
    const mounted = [...entries.current].sort(([a], [b]) => a - b)
    try {
      const frames = await Promise.all(mounted.map(([, entry]) => frameOf(entry, current)))
      setMarks(timelineMarks(frames, currentStep))
    } catch {
      // Keep the marks of the last measurement.
    }
  }

  if (!useScreenFrameStable(navigation)) return null
  return (
    <MotionView motion={APPEARING} style={GlobalStyle.flex}>
      <ScrollView contentContainerStyle={[styles.content, footerSpace]}>
        <SummaryCard>
          <View style={styles.header}>
            <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="general.progress" />
            <ExpenseStatusBox status={status} />
          </View>
          <ActivitiesProgress status={currentStep} />
          {detail?.historyLoad.isFailed ? <LoadFailure onRetry={detail.historyLoad.refresh} /> : null}
          <View style={styles.history}>
            <Rail marks={marks} />
            <View ref={column} collapsable={false} style={styles.entries} onLayout={measure}>
              {historyData.map((entry, position) => (
                <ProgressInfoItem
                  key={position}
                  ref={(item) => {
                    if (item) entries.current.set(position, item)
                    else entries.current.delete(position)
                  }}
                  displayName={entry.displayName}
                  jobTitle={entry.jobTitle}
                  department={entry.departmentInfo}
                  comment={entry.content}
                  date={entry.timeMsg}
                  avatar={entry.avatar}
                  documents={entry.attachments}
                  onPressDoc={openDocument}
                />
              ))}
            </View>
          </View>
        </SummaryCard>
      </ScrollView>
    </MotionView>
  )
})

export default TransactionActivitiesScreen

function Rail({ marks }: { marks: readonly Mark[] }) {
  const { primary, primary_3 } = useTheme()
  return (
    <View style={styles.rail}>
      <View style={absoluteFill}>
        <Svg width="100%" height="100%">
          {marks.map(({ y, length, isBarActive }, position) => (
            <Rect
              key={position}
              x={RAIL * 0.4}
              y={y}
              width={RAIL * 0.2}
              height={length}
              fill={isBarActive ? primary_3 : AppTheme.neutral_4}
            />
          ))}
          {marks.map(({ dotY, activated }, position) => (
            <Circle
              key={position}
              cx={RAIL / 2}
              cy={dotY}
              r={6}
              fill={activated ? primary : AppTheme.neutral_4}
            />
          ))}
        </Svg>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { padding: Spacing.L },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  history: { flexDirection: 'row', gap: Spacing.XS },
  rail: { width: RAIL },
  entries: { flex: 1, gap: ENTRY_GAP },
})
