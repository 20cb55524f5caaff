import { View } from 'react-native'
import { FormNote } from '@/design-system/icons/FormNote'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useLanguage } from '@/i18n/useLanguage'
import { FormSelectField } from '@/overlays/form/FormSelectField'
import { AbsenceScreen, openedWithEarlier, type RequestProps } from '../components/absence/AbsenceScreen'
import { TryAgain } from '../components/TryAgain'
import { labelLeaveType, mapDescriptionLeaveType } from '../model/leaveTypes'
import { useMutateSubmitForm } from '../queries/useMutateSubmitForm'
import { useLeaveForm } from './useLeaveForm'

function LeaveRequest({ earlier, onSent }: RequestProps) {
  useLanguage()
  const { form, types, leaveType, requested, onTypePicked } = useLeaveForm(earlier)
  const { mutateAsync } = useMutateSubmitForm({ onSent, earlierId: earlier?.id })
  const hasHalves = leaveType.leave_duration_mode === 'half'
  return (
    <AbsenceScreen
      testID={TestIDs.leaveRequest.screen}
      form={form}
      requested={requested}
      isAllowEdit={hasHalves}
      isBlocked={types.isPending}
      send={mutateAsync}
    >
      <View>
        <FormSelectField
          isRequired
          control={form.control}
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
        {types.isError ? <TryAgain txMessage="general.somethingWentWrong" onPress={types.refetch} /> : null}
      </View>
      {hasHalves ? null : (
        <View style={styles.note}>
          <FormNote width={FontSize.XL} color={Colors.grey_05} />
          <BaseText numberOfLines={1} multilangKey="work.noteRegisterLeaveRequest" style={styles.fill} />
        </View>
      )}
    </AbsenceScreen>
  )
}

export default openedWithEarlier(LeaveRequest)

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, marginTop: -Spacing.S },
  fill: { flex: 1 },
})
