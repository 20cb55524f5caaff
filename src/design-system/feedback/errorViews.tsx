import { lotties } from '@/design-system/assets/lotties'
import { BaseErrorView, type BaseErrorViewProps } from './BaseErrorView'

const DEFAULT_TITLE = 'general.permissions.alertMedia.confirm'

const withDefaults = (iconSource: BaseErrorViewProps['iconSource']) => (props: BaseErrorViewProps) => (
  <BaseErrorView
    {...props}
    iconSource={props.iconSource ?? iconSource}
    txTitle={props.txTitle ?? DEFAULT_TITLE}
  />
)

export const PermissionDenied = withDefaults(lotties.notPermission)
export const Expired = withDefaults(lotties.expired)

type RetryProps = Pick<BaseErrorViewProps, 'style' | 'testID'> & { onRefresh?: () => void }

export const NoInternet = ({ onRefresh, ...rest }: RetryProps) => (
  <BaseErrorView
    {...rest}
    iconSource={lotties.noInternet}
    txTitle="general.noInternet"
    txDesc="general.noInternetDesc"
    txSubBtnLabel="general.refresh"
    onSubBtnPress={onRefresh && (() => onRefresh())}
  />
)

export const LoginFailed = ({ onRefresh, ...rest }: RetryProps) => (
  <BaseErrorView
    {...rest}
    iconSource={lotties.loginFailed}
    txTitle="auth.loginFailed"
    txDesc="auth.loginFailedDesc"
    onPrimaryBtnPress={onRefresh && (() => onRefresh())}
  />
)
