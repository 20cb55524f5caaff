import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { MoreItem } from './MoreItem'
import { useDynamicTabBarConfig } from './useDynamicTabBarConfig'

const IN_A_ROW = 4

/** The tabs that do not fit on the tab bar. */
export const MoreBottomSheet = observer(function MoreBottomSheet() {
  const { bottom } = useSafeAreaInsets()
  const { MORE_TAB_BAR } = useDynamicTabBarConfig()
  return (
    <View style={[styles.grid, { paddingBottom: Spacing.XXXL + bottom }]} testID="more-sheet">
      {MORE_TAB_BAR.map(({ route, txLabel, icon, ...tab }) => (
        <View key={route} style={styles.cell}>
          <MoreItem
            label={txLabel}
            nameDefault={tab.nameDefault}
            Icon={icon}
            iconUrl={tab.iconUrl}
            testID={tab.testID}
            onPress={() => MyEventEmitter.emit('moreBottomSheetPressItem', route)}
          />
        </View>
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: Spacing.XL,
    paddingTop: Spacing.XXL,
  },
  cell: { width: deviceWidth / IN_A_ROW, paddingHorizontal: Spacing.XXS },
})
