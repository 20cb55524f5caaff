import { BaseErrorView, type BaseErrorViewProps } from './BaseErrorView'
import { NoInternet } from './errorViews'
import { useIsOffline } from './useIsOffline'

type Props = Pick<BaseErrorViewProps, 'txSubBtnLabel' | 'onSubBtnPress' | 'style' | 'testID'> & {
  onRetry?: () => unknown
}

/**
 * Shown in place of a list or record that could not be loaded, because of a failed request or no connection.
 */
export function CouldNotLoad({ onRetry, style, testID, ...subBtn }: Props) {
  const retry = onRetry && (() => void onRetry())
  if (useIsOffline()) return <NoInternet onRefresh={retry} style={style} testID={testID} />
  return (
    <BaseErrorView
      {...subBtn}
      txPrimaryBtnLabel="general.tryAgain"
      onPrimaryBtnPress={retry}
      style={style}
      testID={testID}
    />
  )
}
