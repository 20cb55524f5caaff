import type { StyleProp, ViewStyle } from 'react-native'
import { BaseErrorView } from './BaseErrorView'
import { NoInternet } from './errorViews'
import { useIsOffline } from './useIsOffline'

type Props = { onRetry?: () => unknown; style?: StyleProp<ViewStyle>; testID?: string }

/**
 * Shown in place of a list or record that could not be loaded, because of a failed request or no connection.
 */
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
