import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { CloseWhiteRoundedIcon } from '@/design-system/icons/CloseWhiteRoundedIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import type { TaskActionSheetProps } from '../TaskActionSheet'

/** Asks for confirmation before a parcel request is cancelled. */
export function CancelView({ taskId, initialNote = '', onSubmit }: TaskActionSheetProps) {
  const [message, setMessage] = useState(initialNote)
  const number = `#${taskId}`
  return (
    <ScrollView
      style={styles.scroll}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.disc}>
        <CloseWhiteRoundedIcon width={30} />
      </View>
      <BaseText variant="subtitle1" fontStyle="bold" multilangKey="work.cancelRequest" />
      <TextHighlighter
        txKey="work.cancelRequestDescription"
        tOption={{ taskId: number }}
        boldWords={[number]}
        style={styles.question}
      />
      <View style={styles.field}>
        <TextInput
          autoFocus
          areaText
          placeholder={translate('work.leaveAMessage')}
          initValue={initialNote}
          styleWrapper={styles.box}
          onChangeText={setMessage}
        />
      </View>
      <View style={styles.buttons}>
        <Button
          multilangLabel="general.back"
          style={styles.back}
          labelStyle={styles.backLabel}
          onPress={hideBottomSheet}
        />
        <Button multilangLabel="work.cancleRequest" style={styles.cancel} onPress={() => onSubmit(message)} />
      </View>
    </ScrollView>
  )
}

const size = responsiveWidth(60)

const styles = StyleSheet.create({
  scroll: { flexGrow: 0 },
  content: { alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.L },
  disc: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: Spacing.XS,
    borderColor: AppTheme.red_1,
    borderRadius: size / 2,
    backgroundColor: AppTheme.red,
  },
  question: { textAlign: 'center' },
  field: { alignSelf: 'stretch' },
  box: {
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.character_white,
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: Spacing.XS },
  back: { backgroundColor: AppTheme.neutral_4 },
  backLabel: { color: AppTheme.neutral_13 },
  cancel: { backgroundColor: AppTheme.red },
})
