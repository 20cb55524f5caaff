import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'

type Props = {
  txTitle?: TextKey
  /** Nobody knows yet, or could find out: the content would say something that is not so. */
  isWaiting?: boolean
  isFailed?: boolean
  onRetry?: () => unknown
  children?: ReactNode
  /** Below the content, whatever stands there. */
  footer?: ReactNode
}

/** A screen of a project: its own header, and what shows until the project is there. */
export function ProjectFrame({ txTitle, isWaiting, isFailed, onRetry, children, footer }: Props) {
  const { primary } = useTheme()
  useLanguage()
  return (
    <View style={styles.screen}>
      <CentredHeader title={txTitle && translate(txTitle)} />
      <View style={styles.content}>
        {isFailed && onRetry ? (
          <LoadFailure style={styles.failure} onRetry={onRetry} />
        ) : isWaiting ? (
          <View role="status" aria-label={translate('general.loading')} style={styles.waiting}>
            <LoadingCustom size={32} tintColor={primary} />
          </View>
        ) : (
          children
        )}
      </View>
      {footer}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { flex: 1 },
  failure: { padding: Spacing.L },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
