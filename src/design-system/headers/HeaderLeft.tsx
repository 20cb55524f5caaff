import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronLeft } from '@/design-system/icons/ChevronLeft'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { OrvexLogoIcon } from '@/design-system/icons/OrvexLogoIcon'
import { Picture } from '@/design-system/layout/Picture'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { stepBack } from '@/foundation/navigation/stepBack'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import type { HeaderOptions } from './headerTypes'

export type HeaderLeftProps = Pick<
  HeaderOptions,
  'headerTitleAlign' | 'showLeftIcon' | 'showLogo' | 'leftIconType' | 'onPress'
> & { testID?: string }

const LOGO = responsiveHeight(44)
// Enlarges the icon's touch area to 44 points.
const reach = (44 - FontSize.XL) / 2

const CompanyLogo = observer(function CompanyLogo() {
  const { primary } = useTheme()
  const uri = useStores().configStore.logo?.logoUrl
  return uri ? (
    <Picture source={{ uri }} contentFit="contain" style={styles.logo} />
  ) : (
    <OrvexLogoIcon width={LOGO} height={LOGO} color={primary} />
  )
})

/** The left part of a header: back, close or the company's logo. */
export const HeaderLeft = memo(function HeaderLeft({
  headerTitleAlign,
  showLeftIcon = true,
  showLogo = false,
  leftIconType,
  onPress,
  testID,
}: HeaderLeftProps) {
  useLanguage()
  if (headerTitleAlign === 'left' || !(showLeftIcon || showLogo)) return null

  const press = () => {
    if (onPress) requestAnimationFrame(() => stepBack(onPress))
    else if (!showLogo) stepBack()
  }
  return (
    <Touchable
      testID={testID}
      style={styles.box}
      hitSlop={reach}
      accessibilityLabel={showLogo ? 'zuRidor' : translate('general.goBack')}
      accessibilityRole={showLogo && !onPress ? 'image' : 'button'}
      disabled={showLogo && !onPress}
      onPress={press}
    >
      {showLogo ? (
        <CompanyLogo />
      ) : leftIconType === 'close' ? (
        <CloseIcon stroke="#000" width={FontSize.XL} height={FontSize.XL} />
      ) : (
        <ChevronLeft color={Colors.black_03} width={FontSize.XL} height={FontSize.XL} />
      )}
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  box: { alignItems: 'flex-start', marginBottom: Spacing.S, marginHorizontal: Spacing.L },
  logo: { width: LOGO, height: LOGO },
})
