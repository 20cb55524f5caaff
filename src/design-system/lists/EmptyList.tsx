import type { ComponentType, ReactElement, ReactNode } from 'react'
import { ListEmptyView } from '@/design-system/feedback/ListEmptyView'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { EmptyKind } from './listStates'

type Texts = { title?: TextKey; desc?: TextKey }

const views: Record<Exclude<EmptyKind, 'skeleton' | 'nothing'>, ComponentType<Texts>> = {
  line: ({ title }) => (
    <BaseText
      variant="body1"
      multilangKey={title || 'general.dataNotAvailable'}
      textColor={Colors.grey_05}
      style={styles.text}
    />
  ),
  search: (texts) => <ListEmptyView.Search {...texts} />,
  'search-go-back': (texts) => <ListEmptyView.Search {...texts} enableGoBack />,
  events: ({ title }) => <ListEmptyView.EventHome title={title} />,
  common: ({ title }) => <ListEmptyView title={title} />,
}

const appear = fadeIn(500)

export type EmptyListProps = Texts & { kind: EmptyKind; skeleton?: ReactNode | (() => ReactElement | null) }

/** Shown below the header of a list without rows. */
export function EmptyList({ kind, skeleton, title, desc }: EmptyListProps) {
  if (kind === 'nothing') return null
  if (kind === 'skeleton') return typeof skeleton === 'function' ? skeleton() : skeleton
  const View = views[kind]
  return (
    <MotionView motion={appear} style={kind === 'line' ? styles.line : styles.fill}>
      <View title={title || undefined} desc={desc || undefined} />
    </MotionView>
  )
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, justifyContent: 'center', backgroundColor: Colors.white_01 },
  line: { flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', backgroundColor: Colors.white_01 },
  text: { textAlign: 'center' },
})
