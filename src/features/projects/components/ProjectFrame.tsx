import type { ReactNode } from 'react'
import { View } from 'react-native'
import { CentredHeader } from '@/design-system/layout/CentredHeader'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import type { ProjectState } from '../hooks/useOpenProject'
import { ProjectContent } from './ProjectContent'

type Props = {
  title?: string
  txTitle?: TextKey
  /** If missing, the content shows at once. */
  state?: ProjectState
  children?: ReactNode
  /** Below the content. */
  footer?: ReactNode
}

/** The frame of a project screen: its header, and a loading or error view until the project has loaded. */
export function ProjectFrame({ title, txTitle, state, children, footer }: Props) {
  useLanguage()
  return (
    <View style={styles.screen}>
      <CentredHeader title={txTitle ? translate(txTitle) : title} />
      <View style={styles.content}>
        <ProjectContent {...state}>{children}</ProjectContent>
      </View>
      {state?.isGone || state?.isFailed ? null : footer}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.background },
  content: { flex: 1 },
})
