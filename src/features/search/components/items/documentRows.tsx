import { memo, useState } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { BreadcrumbWikiDoc, HEIGHT_ARTICLE } from '@/features/wiki/components'
import { useLanguage } from '@/i18n/useLanguage'
import SmartImage from '@/overlays/media/SmartImage'
import { device } from '@/platform/device'
import { itemStyles } from './itemStyles'

type Crumb = { id: string; label: string }

type RowProps = {
  title?: string
  /** URL of the picture. */
  url?: string | null
  /** A bundled image that replaces the picture at `url`. */
  asset?: number
  onPress?: () => void
  breadcrumbs?: Crumb[]
  enableBreadcrumb?: boolean
  style?: StyleProp<ViewStyle>
}
type ResultProps = RowProps & {
  /** Rich text. */
  desc?: string | null
  titleStyle?: StyleProp<TextStyle>
  styleContent?: StyleProp<ViewStyle>
  sizeImage?: number
}
type SuggestionProps = RowProps & { imageSize?: number }

const Thumbnail = ({ url, asset, size }: Pick<RowProps, 'url' | 'asset'> & { size: number }) => (
  <SmartImage
    source={{ uri: asset ? undefined : url }}
    assetPlaceholder={asset ?? images.imageNotFound}
    resizeMode="cover"
    imageStyle={[styles.picture, { width: size, height: size }]}
  />
)

const LONGEST = 3
const LONGEST_BESIDE_TITLE = 2

/** A document in the search results. */
export const ResultSearch = memo(function DocumentResult(props: ResultProps) {
  const { title, desc, url, asset, breadcrumbs = [], enableBreadcrumb = true } = props
  const { sizeImage = device.platform === 'ios' ? 56 : 62 } = props
  const [lines, setLines] = useState(LONGEST)
  return (
    <Touchable style={[styles.result, props.style]} onPress={props.onPress}>
      <Thumbnail url={url} asset={asset} size={asset || !url ? HEIGHT_ARTICLE : sizeImage} />
      <View style={[itemStyles.texts, props.styleContent]}>
        {breadcrumbs.length > 0 ? (
          <BreadcrumbWikiDoc
            routes={breadcrumbs}
            fontSize={FontSize.M}
            enable={enableBreadcrumb}
            styleContainer={styles.crumbs}
          />
        ) : null}
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          numberOfLines={1}
          style={props.titleStyle}
          onTextLayout={({ nativeEvent }) =>
            setLines(Math.min(nativeEvent.lines.length, LONGEST_BESIDE_TITLE))
          }
        >
          {title}
        </BaseText>
        {desc ? (
          <TextFormatRenderer
            text={desc}
            isFullDetail
            hasLinks={false}
            numberOfLines={lines}
            style={styles.description}
          />
        ) : null}
      </View>
    </Touchable>
  )
}, isEqual)

/** A document in the suggestions and the recent searches. */
export const SuggestionSearch = memo(function DocumentSuggestion(props: SuggestionProps) {
  const { title, url, asset, breadcrumbs = [], enableBreadcrumb = true, imageSize = 40 } = props
  useLanguage()
  return (
    <Touchable style={[itemStyles.row, props.style]} onPress={props.onPress}>
      <Thumbnail url={url} asset={asset} size={imageSize} />
      <View style={itemStyles.texts}>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {title}
        </BaseText>
        {breadcrumbs.length > 0 ? (
          <BreadcrumbWikiDoc
            routes={[{ label: translate('wiki.moduleName') }, ...breadcrumbs]}
            enable={enableBreadcrumb}
            styleContainer={styles.way}
            textStyle={itemStyles.small}
          />
        ) : null}
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  result: { flexDirection: 'row', gap: Spacing.S },
  picture: { borderRadius: 5 },
  crumbs: { flexGrow: 0 },
  way: { flexGrow: 0, marginTop: 4, marginBottom: 2 },
  description: { color: Colors.grey_05, fontSize: FontSize.M, lineHeight: 22 },
})
