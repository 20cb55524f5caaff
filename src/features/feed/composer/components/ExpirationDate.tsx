import { observer } from 'mobx-react-lite'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { FeedExpirationBar } from '../../components/FeedExpirationBar'
import { useLocalState } from '../model/createComposer'

/** The dates on which the post appears and expires, if the author has set any. */
export const ExpirationDate = observer(function ExpirationDate({ onPress }: { onPress: () => void }) {
  const { startDate, endDate } = useLocalState().expiration
  if (!startDate && !endDate) return null
  return (
    <FeedExpirationBar
      start={startDate}
      end={endDate}
      isShowSetting
      isShowClockPrefix={false}
      style={styles.bar}
      onPressSetting={onPress}
    />
  )
})

const styles = StyleSheet.create({ bar: { marginVertical: Spacing.XS, marginHorizontal: Spacing.L } })
