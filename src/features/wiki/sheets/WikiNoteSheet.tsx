import { useRef } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import type { WikiReaction } from '../model/DocumentDetail'

export type WikiNoteSheetProps = {
  reactionType: WikiReaction
  onSubmit: (note: string) => void
  /** The note from an earlier attempt. */
  initNote?: string
}

const CASES = { like: 'wiki.document.useful', dislike: 'wiki.document.notUseful' } as const
const LONGEST_NOTE = 500

/** Asks for a note to send with a rating. */
export function WikiNoteSheet(props: WikiNoteSheetProps & { maxHeightAnimated?: MaxHeightAnimated }) {
  const { reactionType, onSubmit, initNote, maxHeightAnimated } = props
  const { primary } = useTheme()
  const { bottom } = useCustomInset()
  const field = useRef<FieldHandle>(null)
  const words = Object.values(CASES).map((key) => translate(key))
  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={maxHeightAnimated}
      style={{ padding: Spacing.L, paddingBottom: bottom + Spacing.XS }}
      bodyStyle={styles.body}
    >
      <TextHighlighter
        txKey="wiki.document.youRateTheArticleAs"
        tOption={{ case: translate(CASES[reactionType]) }}
        boldWords={words}
        highlightStyle={{ color: primary, fontFamily: FontFamily.regular }}
      />
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            ref={field}
            multiline
            isDynamicHeight
            autoFocus
            initValue={initNote}
            maxLength={LONGEST_NOTE}
            showMaxLengthCounters={false}
            showBtnClearText={false}
            placeholder={translate('work.leaveANote')}
            styleWrapper={styles.box}
            onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)}
          />
        </View>
        <Button.SubmitNote onPress={() => onSubmit(field.current?.getText() ?? '')} />
      </View>
    </KeyboardAwareSheetLayout>
  )
}

const styles = StyleSheet.create({
  body: { gap: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  field: { flex: 1 },
  box: { maxHeight: 100, borderWidth: 0, borderRadius: Radius.M, backgroundColor: Colors.grey_15 },
})
