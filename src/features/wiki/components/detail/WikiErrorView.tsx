import { ErrorView } from '@/design-system/feedback/ErrorView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { DocumentFailure } from '../../services/documentFailure'

type Props = DocumentFailure & {
  onBack: () => void
  onPressSupportContact: (contactId: string) => void
  testID?: string
}

const VIEWS = {
  'access-denied': {
    View: ErrorView.PermissionDenied,
    txTitle: 'wiki.document.errors.permission.title',
    txDesc: 'wiki.document.errors.permission.desc',
    lottieLoop: false,
  },
  expired: {
    View: ErrorView.Expired,
    txTitle: 'wiki.document.errors.expired.title',
    txDesc: 'wiki.document.errors.expired.desc',
    lottieLoop: false,
  },
  error: {
    View: ErrorView,
    txTitle: 'wiki.document.errors.notFound.title',
    txDesc: 'wiki.document.errors.notFound.desc',
    lottieLoop: true,
  },
} as const

/** Explains why a document cannot be opened, with a link to the support service for it. */
export function WikiErrorView(props: Props) {
  const { errorType, supportContactID, onBack, onPressSupportContact, testID } = props
  const { View, ...texts } = VIEWS[errorType]
  return (
    <View
      {...texts}
      testID={testID}
      style={styles.page}
      onPrimaryBtnPress={onBack}
      txSubBtnLabel="general.supportContact"
      onSubBtnPress={supportContactID ? () => onPressSupportContact(supportContactID) : undefined}
    />
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white_01 } })
