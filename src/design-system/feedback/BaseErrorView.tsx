import type { ComponentProps } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import type { MultilangOptions } from '@/design-system/text/translate'
import type { TextKey } from '@/i18n/textKeys'
import { errorStyles } from './errorStyles'

/** Of each pair a ready text wins over the key. */
export type BaseErrorViewProps = {
  iconSource?: ComponentProps<typeof LottieView>['source']
  lottieLoop?: boolean
  title?: string
  txTitle?: TextKey
  txTitleOptions?: MultilangOptions
  desc?: string
  txDesc?: TextKey
  txDescOptions?: MultilangOptions
  /** Without it there is no primary button. */
  onPrimaryBtnPress?: () => void
  primaryBtnLabel?: string
  txPrimaryBtnLabel?: TextKey
  txPrimaryBtnLabelOptions?: MultilangOptions
  /** Without it, or without a label, there is no secondary button. */
  onSubBtnPress?: () => void
  subBtnLabel?: string
  txSubBtnLabel?: TextKey
  txSubBtnLabelOptions?: MultilangOptions
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A whole screen that says what went wrong and offers a way on. */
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
