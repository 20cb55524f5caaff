import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { navigate } from '@/foundation/navigation/navigationService'
import { FloatingAssetActions } from '../../components/FloatingAssetActions'
import { IN_USE } from '../../model/AssetRecord'
import { useAssetDetailController } from './useAssetDetailController'

type Props = {
  assetId: string
  assetModelId: string
  assetStatus: string
  requestId?: number | string | null
}

/** The possible requests for an asset, or a notice about its pending request. */
export function FooterAssetDetail({ assetId, assetModelId, assetStatus, requestId }: Props) {
  const { bottom } = useCustomInset()
  const { onPressAction } = useAssetDetailController()
  if (assetStatus === IN_USE) {
    return <FloatingAssetActions onPressAction={(type) => onPressAction({ type, assetId, assetModelId })} />
  }
  return (
    <View style={[styles.notice, { paddingBottom: bottom }]}>
      <BaseText
        multilangKey="workingTool.processing"
        multilangOptions={{ context: assetStatus.toLowerCase(), requestId, defaultValue: '' }}
        style={styles.text}
      />
      <Button.Text
        multilangLabel="general.seeDetail"
        onPress={() => requestId && navigate('requestDetail', { id: requestId })}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    alignItems: 'center',
    gap: Spacing.XS,
    paddingTop: Spacing.M,
    paddingHorizontal: Spacing.L,
    borderTopWidth: 0.5,
    borderTopColor: Colors.separator,
    backgroundColor: Colors.white_01,
  },
  text: { textAlign: 'center' },
})
