import { useRef, useState } from 'react'
import { useForm } from 'react-hook-form'
import { Animated, ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import type { RecipientInfo } from '@/features/work'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { navigationRef } from '@/foundation/navigation/navigationService'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { useInterruptedInput, withInterruptedInput } from '@/overlays/sheets/interruptedInput'
import { KeyboardTrackingView } from '@/overlays/sheets/KeyboardTrackingView'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { RecipientFields, type RecipientForm } from './RecipientFields'

export type ActionRecipientProps = {
  action: 'add' | 'edit'
  /** The mode of the parcel form: "add" for a new request, "edit" for a saved one. */
  mode: 'add' | 'edit'
  initialData?: RecipientInfo
  onSave: (recipient: RecipientInfo) => void
}

const openRecipient = (known?: RecipientInfo): RecipientForm => ({
  name: known?.name ?? '',
  tel: known?.tel ?? '',
  address: known?.address ?? '',
  note: known?.note ?? '',
  parcelType: known?.parcelType || 'document',
})

const titles = { add: 'work.addRecipient', edit: 'work.editRecipient' } as const

/** A form for one recipient of a parcel request. */
export function ActionRecipientSheet(
  props: ActionRecipientProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { action, mode, initialData, onSave } = props
  const isSaved = mode === 'edit'
  // The same recipient on the same form.
  const [key] = useState(() =>
    JSON.stringify([navigationRef.getCurrentRoute()?.key, initialData?.codeBill || initialData]),
  )
  const [start] = useState(() => openRecipient(action === 'edit' ? initialData : undefined))
  const { control, getValues, handleSubmit } = useForm<RecipientForm>({
    mode: 'onBlur',
    defaultValues: withInterruptedInput(key, start),
  })
  const scroll = useRef<ScrollView>(null)
  const offset = useRef(0)
  const wasSaved = useRef(false)
  useInterruptedInput(key, start, () => (wasSaved.current ? undefined : getValues()))

  const save = handleSubmit(({ name, tel, address, note, parcelType }) => {
    if (wasSaved.current) return
    wasSaved.current = true
    onSave({ name: name.trim(), tel: tel.trim(), address: address.trim(), note: note.trim(), parcelType })
    hideBottomSheet()
  })
  const showField = (hidden: number) =>
    requestAnimationFrame(() => scroll.current?.scrollTo({ y: Math.max(0, offset.current + hidden + 20) }))

  return (
    <Animated.View style={props.maxHeightAnimated && { maxHeight: props.maxHeightAnimated }}>
      <View style={styles.column}>
        <ScreenRootView>
          <NewTemplateHeaderSheet isLeftAlignTitle txTitle={isSaved ? 'work.editParcel' : titles[action]} />
          <ScrollView
            ref={scroll}
            nestedScrollEnabled
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            contentContainerStyle={styles.body}
            onScroll={({ nativeEvent }) => {
              offset.current = nativeEvent.contentOffset.y
            }}
          >
            <RecipientFields control={control} />
          </ScrollView>
          <KeyboardTrackingView onAvoidInputOffset={showField} style={styles.footer}>
            <View style={useFooterSpace()}>
              <View style={styles.buttons}>
                <Button
                  multilangLabel="general.cancel"
                  style={styles.cancel}
                  labelStyle={styles.cancelLabel}
                  onPress={hideBottomSheet}
                />
                <Button
                  multilangLabel={isSaved ? 'general.saveChange' : 'general.save'}
                  onPress={() => void save()}
                />
              </View>
            </View>
          </KeyboardTrackingView>
        </ScreenRootView>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { height: deviceHeight * 0.85, flexShrink: 1 },
  body: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.L },
  footer: { backgroundColor: AppTheme.neutral_1 },
  buttons: { flexDirection: 'row', gap: Spacing.S, paddingHorizontal: Spacing.L, paddingTop: Spacing.XS },
  cancel: { backgroundColor: AppTheme.neutral_4 },
  cancelLabel: { color: AppTheme.neutral_13 },
})
