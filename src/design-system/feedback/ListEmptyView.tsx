import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { EmptyListCommonIcon } from '@/design-system/icons/EmptyListCommonIcon'
import { EmptyListEventIcon } from '@/design-system/icons/EmptyListEventIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import type { TextKey } from '@/i18n/textKeys'
import { errorStyles } from './errorStyles'

export type ListEmptyViewProps = {
  title?: TextKey
  titleColor?: string
  containerStyle?: StyleProp<ViewStyle>
  testID?: string
}

const BaseListEmptyView = memo(function BaseListEmptyView({
  title = 'globalSearch.youAreAllCaughtUp',
  titleColor = Colors.black_03,
  containerStyle,
  testID,
}: ListEmptyViewProps) {
  return (
    <View testID={testID} style={[styles.container, styles.white, styles.fill, containerStyle]}>
      <EmptyListCommonIcon />
      <BaseText
        variant="body1"
        numberOfLines={2}
        multilangKey={title}
        textColor={titleColor}
        style={[styles.centred, styles.belowIcon]}
      />
    </View>
  )
}, isEqual)

export type EmptySearchListViewProps = Omit<ListEmptyViewProps, 'testID'> & {
  desc?: TextKey
  showDesc?: boolean
  enableGoBack?: boolean
  onPressBack?: () => void
}

const EmptySearchListView = ({
  title = 'general.noResultWereFound',
  titleColor,
  desc = 'general.tryAnotherKey',
  showDesc = true,
  containerStyle,
  enableGoBack = false,
  onPressBack,
}: EmptySearchListViewProps) => (
  <View style={[styles.container, styles.white, styles.search, containerStyle]}>
    <BaseText variant="body1" multilangKey={title} textColor={titleColor} style={styles.centred} />
    <SizedBox height={Spacing.XXS} />
    {showDesc ? <BaseText multilangKey={desc} textColor={Colors.grey_05} style={styles.centred} /> : null}
    {enableGoBack ? (
      <>
        <SizedBox height={Spacing.XXL} />
        <Button multilangLabel="general.goBack" style={errorStyles.button} onPress={() => onPressBack?.()} />
      </>
    ) : null}
  </View>
)

const EmptyEventListView = ({
  title = 'orvex.events.noEventFound',
  titleColor = Colors.black_01,
  containerStyle,
}: Omit<ListEmptyViewProps, 'testID'>) => (
  <View style={[styles.container, styles.events, containerStyle]}>
    <EmptyListEventIcon />
    <BaseText
      variant="h4"
      fontStyle="semi-bold"
      multilangKey={title}
      textColor={titleColor}
      style={[styles.centred, styles.eventTitle]}
    />
    <BaseText
      variant="body1"
      multilangKey="orvex.events.noEventFoundDesc"
      textColor={Colors.fg_subtitle}
      style={styles.centred}
    />
  </View>
)

/** Views for lists without rows. */
export const ListEmptyView = Object.assign((props: ListEmptyViewProps) => <BaseListEmptyView {...props} />, {
  Search: EmptySearchListView,
  EventHome: EmptyEventListView,
})

const styles = StyleSheet.create({
  container: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: deviceWidth * 0.15 },
  white: { backgroundColor: Colors.white_01 },
  fill: { flexGrow: 1 },
  search: { flexGrow: 1, minHeight: deviceHeight * 0.8 },
  events: { flex: 1 },
  centred: { textAlign: 'center' },
  belowIcon: { marginTop: Spacing.XXL },
  eventTitle: { fontSize: FontSize.L },
})
