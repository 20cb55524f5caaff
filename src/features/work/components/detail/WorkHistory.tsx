import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { ServerTaskHistory } from '../../api/serverRecords'
import type { TaskRecord } from '../../model/TaskRecord'
import { ItemComment } from './ItemComment'

const AT_ONCE = 3

/** The history of a request, with the newest entry at the end. */
export const WorkHistory = ({ work }: { work: TaskRecord }) =>
  work.taskHistories?.length ? (
    <Entries entries={work.taskHistories} rootDomain={work.RootDomain?.Value} />
  ) : null

function Entries({ entries, rootDomain }: { entries: ServerTaskHistory[]; rootDomain?: string }) {
  // The index of the first visible entry. New entries are added at the end, so they are visible.
  const [first, setFirst] = useState(() => Math.max(0, entries.length - AT_ONCE))
  return (
    <View style={styles.list}>
      {first > 0 ? (
        <Button.Text
          multilangLabel="work.seePrevious"
          labelStyle={styles.previous}
          onPress={() => setFirst(Math.max(0, first - AT_ONCE))}
        />
      ) : null}
      {entries.slice(first).map((entry) => (
        <FailureBoundary key={entry.ID} of={entry}>
          <ItemComment entry={entry} rootDomain={rootDomain} />
        </FailureBoundary>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  list: {
    gap: 12,
    paddingTop: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.grey_10,
  },
  previous: { color: Colors.grey_05 },
})
