import { type RouteProp, useRoute } from '@react-navigation/native'
import { type ReactNode, useRef } from 'react'
import { FormProvider, useController, useForm } from 'react-hook-form'
import { ScrollView, View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { firstPressClosesKeyboard } from '@/design-system/inputs/keepsFocus'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { isRefused } from '@/foundation/http/isRefused'
import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import type { TextKey } from '@/i18n/textKeys'
import { FormFooter } from '@/overlays/form/FormFooter'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { useFieldInSight } from '@/overlays/sheets/useFieldInSight'
import type { AssetAction } from '../../model/AssetRecord'
import { MOST_LETTERS, type RequestForm } from '../../model/requestForm'
import { useDropRequestedAssets } from '../../queries/useDropRequestedAssets'
import { useGetMyAsset } from '../../queries/useGetMyAsset'
import { useMutateSubmitForm } from '../../queries/useMutateSubmitForm'
import { askToDiscard } from '../../services/askToDiscard'
import { FormSelectedAssets } from './FormSelectedAssets'

type FormRoute = RouteProp<Pick<RouteParams, 'assetReturnForm'>, 'assetReturnForm'>

type Props = {
  kind: AssetAction
  testID: string
  initial: RequestForm
  /** Rejects if the request could not be sent. */
  send: (values: RequestForm) => Promise<unknown>
  txNote: TextKey
  /** While the keyboard is open, a press outside the note only closes the keyboard. */
  isFirstPressForKeyboard?: boolean
  /** Fields above the note. */
  children?: ReactNode
}

export const required = { required: true }

/**
 * The form to return or transfer assets, or to report them as lost. The previous screen passes the assets.
 */
export function AssetRequestForm(props: Props) {
  const { initial, isFirstPressForKeyboard = false } = props
  const { params } = useRoute<FormRoute>()
  const form = useForm<RequestForm>({
    // Shows no errors for missing values. The submit button stays disabled instead.
    mode: 'onSubmit',
    reValidateMode: 'onSubmit',
    defaultValues: { ...initial, assets: params?.selectedAssets ?? [] },
  })
  const { control, formState, handleSubmit, reset, setValue } = form
  const { isDirty } = formState
  useLeaveGuard(() => isDirty && !isSending, askToDiscard)

  const assets = useController({ control, name: 'assets', rules: required }).field
  useEventEmitter('assetEditFormChanged', (changed) =>
    setValue('assets', changed.assets, { shouldValidate: true }),
  )
  const { mutateAsync, isIdle, error } = useMutateSubmitForm(props.kind, props.send, reset)
  useDropRequestedAssets(useGetMyAsset({}), (isBound) => {
    // The pending request may be the one from this form, if it is in flight or its response was lost.
    if (!isIdle && !isRefused(error)) return
    const free = assets.value.filter((asset) => !isBound(asset))
    if (free.length < assets.value.length) setValue('assets', free, { shouldValidate: true })
  })
  const [submit, isSending] = useOneCall(handleSubmit((values) => mutateAsync(values).catch(() => undefined)))

  const scroll = useRef<ScrollView>(null)
  const fieldInSight = useFieldInSight(scroll)

  return (
    <ScreenRootView>
      <FormProvider {...form}>
        <View style={styles.fill} {...(isFirstPressForKeyboard && firstPressClosesKeyboard)}>
          <ScrollView
            {...fieldInSight}
            scrollsToTop={scrollsToTop}
            ref={scroll}
            testID={props.testID}
            keyboardShouldPersistTaps={isFirstPressForKeyboard ? 'never' : 'handled'}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.page}
          >
            {props.children}
            <FormTextField
              isRequired
              isAreaTex
              control={control}
              name="note"
              rules={required}
              title={props.txNote}
              placeholder="workingTool.notePlaceholder"
              maxLength={MOST_LETTERS}
            />
            <FormSelectedAssets
              value={assets.value}
              onChange={assets.onChange}
              onPressEdit={() => navigate('assetEditForm', { selectedAsset: assets.value })}
            />
          </ScrollView>
        </View>
        <FormFooter control={control} label="general.confirm" isSending={isSending} onSubmit={submit} />
      </FormProvider>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { gap: Spacing.L, padding: Spacing.L },
})
