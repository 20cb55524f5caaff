import { BaseErrorView, type BaseErrorViewProps } from './BaseErrorView'
import { EmptyDataView } from './EmptyDataView'
import { Expired, LoginFailed, NoInternet, PermissionDenied } from './errorViews'

/** The full-screen error views: the general one and those for the common cases. */
export const ErrorView = Object.assign((props: BaseErrorViewProps) => <BaseErrorView {...props} />, {
  PermissionDenied,
  Expired,
  NoInternet,
  Empty: EmptyDataView,
  LoginFailed,
})
