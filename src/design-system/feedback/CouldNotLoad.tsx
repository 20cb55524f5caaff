import type { StyleProp, ViewStyle } from 'react-native'
import { BaseErrorView } from './BaseErrorView'
import { NoInternet } from './errorViews'
import { useIsOffline } from './useIsOffline'

type Props = { onRetry?: () => unknown; style?: StyleProp<ViewStyle>; testID?: string }

/** In place of a list or a record that nobody could ask for, or that the server failed to give. */
export function CouldNotLoad({ onRetry, style, testID }: Props) {
  const retry = onRetry && (() => void onRetry())
  if (useIsOffline()) return <NoInternet onRefresh={retry} style={style} testID={testID} />
  return (
    <BaseErrorView
      txPrimaryBtnLabel="general.tryAgain"
      onPrimaryBtnPress={retry}
      style={style}
      testID={testID}
    />
  )
}
