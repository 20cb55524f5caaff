import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { TransitionView } from '@/design-system/buttons/TransitionView'
import { Fading } from '@/design-system/feedback/Fading'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { BaseText } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'
import { type AssetRecord, isInUse } from '../model/AssetRecord'
import { StatusTag } from './StatusTag'

/** The provider of all assets. The name is the same in every language. */
export const PROVIDER = 'IT Services'

type Props = {
  data: AssetRecord
  /** Shows a check box for assets in use. */
  isSelecting?: boolean
  isSelected?: boolean
  onCheckBoxPressed?: (asset: AssetRecord) => void
  testID?: string
}

/** One asset in a list. */
export function AssetOverview({ data, isSelecting = false, isSelected, onCheckBoxPressed, testID }: Props) {
  const isFree = isInUse(data)
  const hasBox = isSelecting && isFree
  return (
    <View testID={testID} style={styles.row}>
      <Fading isShown={hasBox} duration={100} delay={100} style={styles.box}>
        <CheckBox
          isSelected={isSelected}
          accessibilityLabel={data.displayName}
          onPress={() => onCheckBoxPressed?.(data)}
        />
      </Fading>
      <TransitionView style={[styles.content, { transform: [{ translateX: hasBox ? FontSize.M : 0 }] }]}>
        <SmartImage
          source={{ uri: data.thumbnail }}
          resizeMode="contain"
          assetPlaceholder={images.imageNotFound}
          imageStyle={styles.picture}
        />
        <View style={styles.texts}>
          <View style={styles.firstLine}>
            <BaseText variant="body2" numberOfLines={1} textColor={Colors.grey_05} style={styles.code}>
              {data.id}
            </BaseText>
            {isFree ? null : <StatusTag status={data.status} />}
          </View>
          <NameText variant="subtitle2" fontStyle="medium">
            {data.displayName}
          </NameText>
          <NameText variant="body2" textColor={Colors.grey_05}>
            {data.typeName}
          </NameText>
          <BaseText variant="body2" textColor={Colors.grey_05}>
            {PROVIDER}
          </BaseText>
        </View>
      </TransitionView>
    </View>
  )
}

/** Aligns the "select all" check box above a list with the check boxes of the rows. */
export const inLineWithBoxes = { marginLeft: Spacing.XS - Spacing.L }

const PICTURE = 2.4 * FontSize.XXXL

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.white_01 },
  box: { position: 'absolute', left: Spacing.XS, zIndex: 1 },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    padding: Spacing.L,
    transitionProperty: 'transform',
    transitionDuration: '200ms',
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: Radius.S },
  texts: { flex: 1, gap: Spacing.XXXS },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  code: { flex: 1 },
})
