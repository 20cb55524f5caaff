import type { StackNavigationOptions } from '@react-navigation/stack'
import { HeaderLeft } from '@/design-system/headers/HeaderLeft'
import { HeaderTitle } from '@/design-system/headers/HeaderTitle'
import { BaseText } from '@/design-system/text/BaseText'
import { useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, Spacing, variantStyle } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { Trans } from '@/i18n/Trans'

function OrderTitle({ taskId }: { taskId: number }) {
  const { primary } = useTheme()
  return (
    <HeaderTitle style={title}>
      <Trans
        i18nKey="work.orderId"
        values={{ taskId }}
        components={{ orderId: <BaseText style={[title, { color: primary }]} /> }}
      />
    </HeaderTitle>
  )
}

/** The header of a saved parcel request. */
export const orderHeader = (taskId: number): StackNavigationOptions => ({
  headerTitleAlign: 'left',
  headerTitle: () => <OrderTitle taskId={taskId} />,
  headerLeft: () => <HeaderLeft testID={TestIDs.headerBack} />,
})

const title = {
  ...variantStyle.h4,
  color: Colors.black_03,
  fontFamily: FontFamily.bold,
  marginBottom: Spacing.S,
}
