import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { images } from '@/design-system/assets/images'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontSize, Spacing, variantStyle } from '@/design-system/theme/tokens'
import SmartImage from '@/overlays/media/SmartImage'
import { HEIGHT_ARTICLE } from './articleSize'
import { BreadcrumbWikiDoc, type BreadcrumbWikiDocProps } from './BreadcrumbWikiDoc'

export type ArticleProps = {
  title?: string
  desc?: string
  /** URL of the picture. */
  url?: string | null
  /** Placeholder image for a missing picture. If it is set, the picture is 30% smaller. */
  asset?: number
  onPress?: () => void
  breadcrumbs?: BreadcrumbWikiDocProps['routes']
  enableBreadcrumb?: boolean
  sizeImage?: number
  numberOfLineDesc?: number
  style?: StyleProp<ViewStyle>
  styleContent?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
}

/** The row that shows one document. */
export const Article = memo(function Article({
  title,
  desc,
  url,
  asset,
  onPress,
  breadcrumbs = [],
  enableBreadcrumb = true,
  sizeImage = HEIGHT_ARTICLE,
  numberOfLineDesc = 3,
  style,
  styleContent,
  titleStyle,
  subTitleStyle,
}: ArticleProps) {
  const side = asset ? 0.7 * sizeImage : sizeImage
  return (
    <Touchable style={[styles.row, style]} onPress={onPress} disabled={!onPress}>
      <SmartImage
        source={{ uri: url }}
        assetPlaceholder={asset ?? images.documentPlaceholder}
        resizeMode="cover"
        imageStyle={[styles.picture, { width: side, height: side }]}
      />
      <View style={[styles.texts, styleContent]}>
        {breadcrumbs.length > 0 ? (
          <BreadcrumbWikiDoc
            routes={breadcrumbs}
            fontSize={FontSize.M}
            enable={enableBreadcrumb}
            styleContainer={styles.crumbs}
          />
        ) : null}
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1} style={titleStyle}>
          {title}
        </BaseText>
        {desc ? (
          <View style={styles.description}>
            <TextFormatRenderer
              text={desc}
              numberOfLines={numberOfLineDesc}
              style={[variantStyle.body2, subTitleStyle]}
            />
          </View>
        ) : null}
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', gap: Spacing.M, padding: Spacing.L },
  picture: { borderRadius: 5 },
  texts: { flex: 1, gap: Spacing.XXS },
  crumbs: { flexGrow: 0 },
  description: { overflow: 'hidden' },
})
