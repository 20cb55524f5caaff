import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { useLanguage } from '@/i18n/useLanguage'
import SmartImage from '@/overlays/media/SmartImage'
import type { PortalHit } from '../../model/hits'
import { itemStyles } from './itemStyles'

type RowProps = { data: PortalHit; onPress?: () => void; imageSize?: number; style?: StyleProp<ViewStyle> }

const FormIcon = ({ icon, size }: { icon?: string | null; size: number }) => (
  <SmartImage
    source={{ uri: icon }}
    assetPlaceholder={images.blankIcon}
    resizeMode="contain"
    imageStyle={{ width: size, height: size }}
  />
)

/** The group of a form. Starts with the portal's name if the list also has hits from other sources. */
const placeOf = ({ groupName }: PortalHit, isNamed: boolean) =>
  [isNamed && translate('work.formPortal'), groupName].filter(Boolean).join(` ${Symbols.bullet} `)

/** A form in the search results. */
export const ResultSearch = memo(function PortalResult(props: RowProps & { isSearchAll?: boolean }) {
  const { data, imageSize = 55, isSearchAll = true } = props
  useLanguage()
  return (
    <Touchable style={[itemStyles.row, styles.result, props.style]} onPress={props.onPress}>
      <FormIcon icon={data.icon} size={imageSize} />
      <View style={itemStyles.texts}>
        <BaseText numberOfLines={1} style={itemStyles.small}>
          {placeOf(data, isSearchAll)}
        </BaseText>
        <NameText variant="subtitle2" fontStyle="medium" style={styles.title}>
          {data.title ?? ''}
        </NameText>
        {data.description ? (
          <BaseText numberOfLines={1} textColor={Colors.grey_05}>
            {data.description}
          </BaseText>
        ) : null}
      </View>
    </Touchable>
  )
}, isEqual)

/** A form in the suggestions and the recent searches. */
export const SuggestionSearch = memo(function PortalSuggestion(props: RowProps) {
  const { data, imageSize = 40 } = props
  useLanguage()
  return (
    <Touchable style={[itemStyles.row, props.style]} onPress={props.onPress}>
      <FormIcon icon={data.icon} size={imageSize} />
      <View style={itemStyles.texts}>
        <BaseText variant="subtitle2" numberOfLines={1}>
          {data.title ?? ''}
        </BaseText>
        <BaseText numberOfLines={1} style={itemStyles.small}>
          {placeOf(data, true)}
        </BaseText>
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  result: { alignItems: 'flex-end', backgroundColor: Colors.white_01 },
  title: { marginVertical: 4 },
})
