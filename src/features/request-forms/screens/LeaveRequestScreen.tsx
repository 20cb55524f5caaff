import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { FormProvider } from 'react-hook-form'
import { ScrollView, View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FormNote } from '@/design-system/icons/FormNote'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import type { TaskRecord } from '@/features/work'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useLanguage } from '@/i18n/useLanguage'
import { FormFooter } from '@/overlays/form/FormFooter'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { AbsenceFields } from '../components/absence/AbsenceFields'
import { TryAgain } from '../components/TryAgain'
import { earlierRequest } from '../model/absence'
import { labelLeaveType, mapDescriptionLeaveType } from '../model/leaveTypes'
import { useMutateSubmitForm } from '../queries/useMutateSubmitForm'
import { useLeaveForm } from './useLeaveForm'

type FormProps = { earlier?: Partial<TaskRecord>; onSent: () => void }

function LeaveRequest({ earlier, onSent }: FormProps) {
  useLanguage()
  const { form, types, leaveType, requested, onTypePicked } = useLeaveForm(earlier)
  const { control, formState, handleSubmit } = form
  const { isDirty } = formState
  useLeaveGuard(() => isDirty)
  const { mutateAsync } = useMutateSubmitForm({ onSent, earlierId: earlier?.id })
  const [submit, isSending] = useOneCall(handleSubmit((values) => mutateAsync(values).catch(() => undefined)))
  const scroll = useRef<ScrollView>(null)
  const hasHalves = leaveType.leave_duration_mode === 'half'

  return (
    <ScreenRootView testID={TestIDs.leaveRequest.screen} onRefresh={requested.refetch}>
      <FormProvider {...form}>
        <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <View>
            <FormSelectField
              isRequired
              control={control}
              name="leaveType"
              title="work.leaveType"
              items={types.data}
              id={({ code }) => code}
              label={labelLeaveType}
              desc={mapDescriptionLeaveType}
              searchPlaceholder="work.chooseLeaveType"
              isLoading={types.isPending}
              onPicked={onTypePicked}
            />
            {types.isError ? (
              <TryAgain txMessage="general.somethingWentWrong" onPress={types.refetch} />
            ) : null}
          </View>
          {hasHalves ? null : (
            <View style={styles.note}>
              <FormNote width={FontSize.XL} color={Colors.grey_05} />
              <BaseText numberOfLines={1} multilangKey="work.noteRegisterLeaveRequest" style={styles.fill} />
            </View>
          )}
          <AbsenceFields requested={requested} isAllowEdit={hasHalves} />
        </ScrollView>
        <FormFooter
          control={control}
          isSending={isSending}
          isBlocked={types.isPending || !requested.areCurrent}
          onSubmit={submit}
          onAvoidInputOffset={() => scroll.current?.scrollToEnd()}
        />
      </FormProvider>
    </ScreenRootView>
  )
}

/** Asks for leave. */
export default function LeaveRequestScreen() {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'leaveRequest'>, 'leaveRequest'>>()
  const [sent, setSent] = useState(0)
  return (
    <LeaveRequest
      key={sent}
      earlier={sent ? undefined : earlierRequest(params?.data)}
      onSent={() => setSent(sent + 1)}
    />
  )
}

const styles = StyleSheet.create({
  page: { gap: Spacing.XL, padding: Spacing.L },
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginTop: -Spacing.S },
  fill: { flex: 1 },
})
