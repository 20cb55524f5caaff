import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { TextKey } from '@/i18n/textKeys'
import { type FindArrived, txWhyNotSent, useSendOnce } from '@/overlays/form/useSendOnce'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { useInterruptedInput, withInterruptedInput } from '@/overlays/sheets/interruptedInput'
import { KeyboardAwareSheetLayout } from '@/overlays/sheets/KeyboardAwareSheetLayout'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { SheetField, type SheetFieldLook } from './SheetField'

type Texts<Name extends string> = Record<Name, string>

type Props<Name extends string, Result> = {
  maxHeightAnimated?: MaxHeightAnimated
  title: TextKey
  /** The record that the texts belong to. Missing for a new project. */
  recordId?: string
  note?: TextKey
  action: 'general.create' | 'general.save'
  fields: readonly (SheetFieldLook & { name: Name })[]
  /** The saved texts when editing. Saving is disabled until one of them has changed. */
  initial?: Texts<Name>
  /** The field that is drawn as focused when the sheet opens. */
  highlighted?: Name
  /** Receives the trimmed texts. */
  save: (texts: Texts<Name>) => Promise<Result>
  findArrived?: FindArrived<Texts<Name>, Result>
  /** `isLeft`: the user closed the sheet before the response. */
  onSaved?: (result: Result, isLeft: boolean) => void
  failure: TextKey
}

/** A sheet with text fields. Closes after a successful save, and keeps the input after a failed one. */
export function TextsSheet<Name extends string, Result>(props: Props<Name, Result>) {
  const { fields, initial, title, note } = props
  const { bottom } = useCustomInset()
  const [start] = useState(
    () => initial ?? (Object.fromEntries(fields.map(({ name }) => [name, ''])) as Texts<Name>),
  )
  const key = `${title} ${props.recordId}`
  const [texts, setTexts] = useState(() => {
    const longFields = fields.filter(({ height }) => height).map(({ name }) => name)
    return withInterruptedInput(key, start, longFields)
  })
  const isSent = useRef(false)
  const keepInput = useInterruptedInput(key, start, () => (isSent.current ? undefined : texts))
  const [focused, setFocused] = useState(props.highlighted)
  const isShown = useRef(true)
  useEffect(() => {
    isShown.current = true
    return () => {
      isShown.current = false
    }
  }, [])

  const isComplete = fields.every(({ name, isRequired }) => !isRequired || texts[name].trim())
  const isChanged = !initial || fields.some(({ name }) => texts[name].trim() !== initial[name].trim())
  const isReady = isComplete && isChanged

  const send = useSendOnce(props.save, props.findArrived)
  const [save, isSaving] = useOneCall(async () => {
    const trimmed = fields.map(({ name }) => [name, texts[name].trim()])
    let result: Result
    isSent.current = true
    try {
      result = await send(Object.fromEntries(trimmed) as Texts<Name>)
    } catch (error) {
      isSent.current = false
      if (!isShown.current) keepInput()
      return showSnackBar({ txMessage: txWhyNotSent(error, props.failure) })
    }
    // If the user has already closed this sheet, another one may be open now.
    if (isShown.current) hideBottomSheet()
    props.onSaved?.(result, !isShown.current)
    // Never resolves, so that the button stays busy while the sheet slides out.
    if (isShown.current) await new Promise(() => {})
  })

  return (
    <KeyboardAwareSheetLayout
      maxHeightAnimated={props.maxHeightAnimated}
      style={{ paddingBottom: Math.max(bottom, Spacing.M) }}
      bodyStyle={styles.body}
      header={
        <NewTemplateHeaderSheet txTitle={title} isLeftAlignTitle isShowCloseIcon onClose={hideBottomSheet} />
      }
      footer={
        <View style={styles.footer}>
          {/* A pending request cannot be cancelled. */}
          <Button outline multilangLabel="copilot.cancel" disabled={isSaving} onPress={hideBottomSheet} />
          <Button multilangLabel={props.action} disabled={!isReady} isLoading={isSaving} onPress={save} />
        </View>
      }
    >
      {note ? <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey={note} /> : null}
      {fields.map(({ name, ...look }) => (
        <SheetField
          key={name}
          {...look}
          name={look.label ?? title}
          text={texts[name]}
          isHighlighted={focused === name}
          onChangeText={(text) => setTexts((known) => ({ ...known, [name]: text }))}
          onFocus={() => setFocused(name)}
          onBlur={() => setFocused((current) => (current === name ? undefined : current))}
        />
      ))}
    </KeyboardAwareSheetLayout>
  )
}

const styles = StyleSheet.create({
  body: { gap: Spacing.L, paddingHorizontal: Spacing.L, paddingVertical: Spacing.XS },
  footer: { flexDirection: 'row', gap: Spacing.S, paddingHorizontal: Spacing.L, paddingTop: Spacing.M },
})
