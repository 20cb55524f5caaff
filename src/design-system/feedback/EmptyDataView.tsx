import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { stepBack } from '@/foundation/navigation/stepBack'
import type { TextKey } from '@/i18n/textKeys'
import { errorStyles } from './errorStyles'

export type EmptyDataViewProps = {
  title?: TextKey
  desc?: TextKey
  allowGoBack?: boolean
  /** Adds a "Try again" button, for data that may be missing only because a request failed. */
  onRefresh?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** Shown on a detail screen without data. */
export const EmptyDataView = memo(function EmptyDataView({
  title,
  desc = 'globalSearch.somethingWentWrong',
  allowGoBack = true,
  onRefresh,
  style,
  testID,
}: EmptyDataViewProps) {
  return (
    <View testID={testID} style={[errorStyles.root, style]}>
      <LottieView source={lotties.notFound} autoPlay loop style={errorStyles.animation} />
      {title ? (
        <BaseText variant="subtitle1" fontStyle="medium" multilangKey={title} style={errorStyles.centred} />
      ) : (
        <BaseText variant="subtitle1" fontStyle="medium" style={errorStyles.centred}>
          <BaseText variant="subtitle1" fontStyle="medium" multilangKey="general.oops" />
          <BaseText variant="subtitle1" fontStyle="medium" multilangKey="general.noData" />
        </BaseText>
      )}
      <BaseText variant="body1" multilangKey={desc} style={errorStyles.description} />
      <View style={errorStyles.buttons}>
        {onRefresh ? (
          <Button.Text
            multilangLabel="general.tryAgain"
            labelStyle={errorStyles.subLabel}
            style={errorStyles.subButton}
            onPress={() => onRefresh()}
          />
        ) : null}
        {allowGoBack ? (
          <Button multilangLabel="general.goBack" style={errorStyles.button} onPress={() => stepBack()} />
        ) : null}
      </View>
    </View>
  )
}, isEqual)
