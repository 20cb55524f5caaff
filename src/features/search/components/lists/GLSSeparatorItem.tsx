import { View } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { SearchScreenType } from '../../model/SearchVisit'
import { viewOf } from '../hitViews'

type Props = {
  screenType: SearchScreenType
  /** The source of the rows above and below. */
  type?: string
  /** The selected source. */
  tabType?: string
}

/** Uses a border, because a view with a height of half a point can disappear when it is rounded to pixels. */
export const Hairline = ({ isInset = true, isSpaced = false }) => (
  <View style={[styles.line, isInset && styles.inset, isSpaced && styles.spaced]} />
)

const gap = <SizedBox height={16} />
const band = <SizedBox height={8} backgroundColor={Colors.white_04} />
const inset = <Hairline />

const betweenResults = { band, line: <Hairline isInset={false} />, inset }

/** The separator between two hits. */
export function GLSSeparatorItem({ screenType, type, tabType }: Props) {
  if (screenType === 'suggestion') return tabType === 'GROUPS' ? gap : inset
  const view = tabType === 'all' ? undefined : viewOf(type)
  return view ? betweenResults[view.between] : gap
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  inset: { marginHorizontal: Spacing.L },
  spaced: { marginVertical: Spacing.XS },
})
