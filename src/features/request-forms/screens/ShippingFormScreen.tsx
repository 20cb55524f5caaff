import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useLayoutEffect, useRef } from 'react'
import { type Control, useFieldArray, useWatch } from 'react-hook-form'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { stepBack } from '@/foundation/navigation/stepBack'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { FormFooter } from '@/overlays/form/FormFooter'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { AdditionalServices } from '../components/shipping/AdditionalServices'
import { orderHeader } from '../components/shipping/orderHeader'
import { Recipient } from '../components/shipping/Recipient'
import { DropdownSenderInfo } from '../components/shipping/SenderInfo'
import { ShippingDetails } from '../components/shipping/ShippingDetails'
import { TryAgain } from '../components/TryAgain'
import type { DomesticShippingForm } from '../model/shipping'
import { useSendParcels } from './useSendParcels'
import { useShippingForm } from './useShippingForm'

type Part = { control: Control<DomesticShippingForm>; isEdit: boolean }

// `Recipients` and `Footer` subscribe to the recipients themselves, so that the rest of the form does not
// re-render with them.
function Recipients({ control, isEdit }: Part) {
  const { fields, append, update, remove } = useFieldArray({ control, name: 'listRecipientInfo' })
  return <Recipient {...{ fields, append, update, remove }} mode={isEdit ? 'edit' : 'add'} />
}

type FooterProps = Part & { isSending: boolean; onSubmit: () => unknown; onHidden: () => void }

function Footer({ control, isEdit, isSending, onSubmit, onHidden }: FooterProps) {
  const recipients = useWatch({ control, name: 'listRecipientInfo' })
  return (
    <FormFooter
      control={control}
      needsValid={false}
      label={isEdit ? 'general.save' : undefined}
      isBlocked={!recipients?.length}
      isSending={isSending}
      onSubmit={onSubmit}
      onAvoidInputOffset={onHidden}
    >
      {isEdit ? (
        <Button
          multilangLabel="general.cancel"
          disabled={isSending}
          style={styles.cancel}
          labelStyle={styles.cancelLabel}
          onPress={() => stepBack()}
        />
      ) : null}
    </FormFooter>
  )
}

/** Opens the sheet with the shipping methods each time the form for a new request gets the focus. */
const MethodFirst = observer(function MethodFirst({ control }: Pick<Part, 'control'>) {
  // Waits for the user id, because all open sheets close when it is set.
  const { selfUserId } = useStores().userStore
  useFocusEffect(
    useCallback(() => {
      if (selfUserId) showBottomSheet('shippingMethod', { props: { control } })
    }, [selfUserId, control]),
  )
  return null
})

/** The form for a domestic parcel request: a new one, or a saved one in mode "edit". */
export default function ShippingFormScreen() {
  useLanguage()
  const navigation = useNavigation()
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'shippingForm'>, 'shippingForm'>>()
  const isEdit = params?.mode === 'edit'
  const taskId = isEdit ? Number(params?.taskId) : undefined
  const { form, isDirty, sites, carriesData, editable, isLoading, retry } = useShippingForm(taskId)
  const { control, getValues, handleSubmit } = form
  const scroll = useRef<ScrollView>(null)

  // The form fills in a new request's sender itself, so only recipients count as input there.
  const hasInput = () => (isEdit ? isDirty : getValues('listRecipientInfo').length > 0)
  const leaveFreely = useLeaveGuard(() => hasInput() && !isSending)
  const send = useSendParcels(taskId, leaveFreely)
  // The sender's fields expand by themselves on an error, but may be outside the visible area.
  const [submit, isSending] = useOneCall(
    handleSubmit(send, () => scroll.current?.scrollTo({ y: 0, animated: true })),
  )

  useLayoutEffect(() => {
    if (taskId !== undefined) navigation.setOptions(orderHeader(taskId))
  }, [navigation, taskId])
  const shared = { control, editable, isEdit }
  return (
    <ScreenRootView onRefresh={retry}>
      {isEdit ? null : <MethodFirst control={control} />}
      <ScrollView
        scrollsToTop={scrollsToTop}
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        // Ignores touches while the request is in flight, because changes would not be sent.
        contentContainerStyle={[styles.page, isSending && styles.resting]}
      >
        {retry ? (
          <View style={styles.lost}>
            <TryAgain txMessage="general.somethingWentWrong" onPress={retry} />
          </View>
        ) : null}
        {isLoading ? (
          <Skeleton.List amount={3} template={<Skeleton.Task />} />
        ) : (
          <>
            <DropdownSenderInfo {...shared} sites={sites} />
            <ShippingDetails {...shared} carriesData={carriesData} />
            <AdditionalServices control={control} editable={editable} scrollRef={scroll} />
            <Recipients control={control} isEdit={isEdit} />
          </>
        )}
      </ScrollView>
      <Footer
        control={control}
        isEdit={isEdit}
        isSending={isSending}
        onSubmit={submit}
        onHidden={() => scroll.current?.scrollToEnd()}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  page: { borderBottomWidth: 8, borderBottomColor: Colors.white_04 },
  resting: { pointerEvents: 'none' },
  lost: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  cancel: { backgroundColor: AppTheme.neutral_4 },
  cancelLabel: { color: AppTheme.neutral_13 },
})
