import type { ComponentProps } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import type { MultilangOptions } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { errorStyles } from './errorStyles'

/** A ready text takes precedence over its translation key: `title` over `txTitle`. */
export type BaseErrorViewProps = {
  iconSource?: ComponentProps<typeof LottieView>['source']
  lottieLoop?: boolean
  title?: string
  txTitle?: TextKey
  txTitleOptions?: MultilangOptions
  desc?: string
  txDesc?: TextKey
  txDescOptions?: MultilangOptions
  /** The primary button is shown only with this callback. */
  onPrimaryBtnPress?: () => void
  primaryBtnLabel?: string
  txPrimaryBtnLabel?: TextKey
  txPrimaryBtnLabelOptions?: MultilangOptions
  /** The secondary button is shown only with this callback and a label. */
  onSubBtnPress?: () => void
  subBtnLabel?: string
  txSubBtnLabel?: TextKey
  txSubBtnLabelOptions?: MultilangOptions
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Full-screen error view with an animation, a title, a description and up to two buttons. */
export function BaseErrorView({
  iconSource = lotties.notFound,
  lottieLoop = true,
  title,
  txTitle = 'general.errorTemplates.common.title',
  txTitleOptions,
  desc,
  txDesc = 'general.errorTemplates.common.desc',
  txDescOptions,
  onPrimaryBtnPress,
  primaryBtnLabel,
  txPrimaryBtnLabel = 'general.goBack',
  txPrimaryBtnLabelOptions,
  onSubBtnPress,
  subBtnLabel,
  txSubBtnLabel,
  txSubBtnLabelOptions,
  style,
  testID,
}: BaseErrorViewProps) {
  return (
    <View testID={testID} style={[errorStyles.root, style]}>
      <LottieView source={iconSource} autoPlay loop={lottieLoop} style={errorStyles.animation} />
      <BaseText
        variant="h3"
        fontStyle="semi-bold"
        multilangKey={title ? undefined : txTitle}
        multilangOptions={txTitleOptions}
        style={errorStyles.centred}
      >
        {title}
      </BaseText>
      <BaseText
        variant="body1"
        multilangKey={desc ? undefined : txDesc}
        multilangOptions={txDescOptions}
        style={errorStyles.description}
      >
        {desc}
      </BaseText>
      {onPrimaryBtnPress || onSubBtnPress ? (
        <View style={errorStyles.buttons}>
          {onSubBtnPress && (subBtnLabel || txSubBtnLabel) ? (
            <Button.Text
              label={subBtnLabel}
              multilangLabel={txSubBtnLabel}
              multiLangOptions={txSubBtnLabelOptions}
              labelStyle={errorStyles.subLabel}
              style={errorStyles.subButton}
              onPress={onSubBtnPress}
            />
          ) : null}
          {onPrimaryBtnPress ? (
            <Button
              label={primaryBtnLabel}
              multilangLabel={primaryBtnLabel ? undefined : txPrimaryBtnLabel}
              multiLangOptions={txPrimaryBtnLabelOptions}
              style={errorStyles.button}
              onPress={onPrimaryBtnPress}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  )
}
