import { BASE_HEIGHT, responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** Styles shared by all full-screen error views. */
export const errorStyles = StyleSheet.create({
  root: {
    flex: 1,
    alignItems: 'center',
    backgroundColor: Colors.white_01,
    paddingHorizontal: Spacing.XXL,
    paddingTop: responsiveHeight(100),
  },
  animation: { width: responsiveHeight(150), height: responsiveHeight(150), marginBottom: Spacing.XS },
  centred: { textAlign: 'center' },
  description: { textAlign: 'center', marginTop: FontSize.XS, marginBottom: FontSize.MS * 2 },
  buttons: { alignItems: 'center', gap: Spacing.XS, marginTop: Spacing.L },
  // Overrides the button's `flex: 1`, which is meant for rows.
  button: { width: deviceWidth / 2, flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  subButton: {
    width: deviceWidth / 2,
    minHeight: BASE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  subLabel: { fontFamily: FontFamily.bold, textAlign: 'center' },
})
