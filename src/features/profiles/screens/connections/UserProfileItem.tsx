import { memo } from 'react'
import { Button } from '@/design-system/buttons/Button'
import { useRowState } from '@/design-system/lists/useRowState'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { ConnectionRecord } from '../../api/serverRecords'
import { UserOverview } from '../../components/UserOverview'
import { confirmDisconnect } from '../../model/connectPerson'

type Props = {
  data: ConnectionRecord
  isConnected: boolean
  onConnect: (person: ConnectionRecord, status: boolean) => Promise<unknown>
  onPressProfile: (person: ConnectionRecord) => void
}

/** A person with the button that connects or disconnects. */
export const UserProfileItem = memo(function UserProfileItem({
  data,
  isConnected,
  onConnect,
  onPressProfile,
}: Props) {
  const [isBusy, setIsBusy] = useRowState(data.userId, false)

  const change = async () => {
    setIsBusy(true)
    await onConnect(data, !isConnected)
    setIsBusy(false)
  }
  return (
    <UserOverview
      profile={data}
      hasBorderBottom={false}
      numberOfLinesJobTitle={1}
      containerStyle={styles.row}
      onPress={onPressProfile}
      Trailing={
        <Button.Connect
          isConnected={isConnected}
          isLoading={isBusy}
          style={styles.button}
          onPress={() => confirmDisconnect(data, isConnected, change)}
        />
      }
    />
  )
})

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.L },
  button: { height: 35, minHeight: 35, paddingHorizontal: Spacing.S },
})
