import type { StackNavigationOptions } from '@react-navigation/stack'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { DeliveryTruck } from '@/design-system/icons/DeliveryTruck'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { Separator } from '../../components/Separator'
import { AssetFulFillmentStage } from './AssetFulFillmentStage'
import { MOCK_ASSET_ORDER_DETAIL } from './sampleOrder'

type Props = { navigation: { setOptions(options: StackNavigationOptions): void } }

const SHOWN_STAGES = 2
const { estimateDate, fulfillmentStages } = MOCK_ASSET_ORDER_DETAIL

const OrderStatusIndicator = () => (
  <View style={styles.band}>
    <DeliveryTruck width={40} height={40} />
    <View style={styles.fill}>
      <BaseText multilangKey="workingTool.expectDeliveryDate" textColor={Colors.grey_05} />
      <BaseText variant="subtitle2" fontStyle="medium">
        {estimateDate}
      </BaseText>
    </View>
  </View>
)

function FulFillmentOverview() {
  const { primary } = useTheme()
  return (
    <View style={styles.stages}>
      {fulfillmentStages.slice(0, SHOWN_STAGES).map(({ id, updateAt, ...stage }, index) => {
        const isLast = index === fulfillmentStages.length - 1
        return (
          <AssetFulFillmentStage
            key={id}
            {...stage}
            updatedAt={updateAt}
            isProcessing={index === 0}
            hideTopIndicatorLine={index === 0}
            hideBottomIndicatorLine={isLast}
            hideInfoBorderBottom={isLast}
          />
        )
      })}
      <Separator horizonSpacer={0} />
      <Touchable style={styles.more}>
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          multilangKey="general.seeDetail"
          textColor={primary}
        />
        <ChevronRight width={12} height={12} color={primary} />
      </Touchable>
    </View>
  )
}

/** The progress of an order for equipment. */
export default function AssetOrderDetail({ navigation }: Props) {
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerRight: () => (
          <View style={styles.share}>
            <Button.Icon icon="ShareIcon" accessibilityLabel={translate('orvex.post.share')} />
          </View>
        ),
      }),
    [navigation],
  )
  return (
    <ScreenRootView transparentBackground>
      <OrderStatusIndicator />
      <FulFillmentOverview />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.L,
    backgroundColor: Colors.orange_10,
  },
  stages: { backgroundColor: Colors.white_01 },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    paddingVertical: Spacing.M,
  },
  share: { marginRight: Spacing.L, marginBottom: Spacing.XXS },
})
