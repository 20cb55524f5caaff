import { type RouteProp, useRoute } from '@react-navigation/native'
import { useRef } from 'react'
import { useController } from 'react-hook-form'
import { ScrollView } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { FormTextField } from '@/design-system/inputs/FormTextField'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { SupportFormType } from '@/features/contacts-support'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { FormFooter } from '@/overlays/form/FormFooter'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { MOST_LETTERS } from '../../model/absence'
import { useMutateSupportSubmitForm } from '../../queries/useMutateSupportForm'
import { Rating } from '../rating/Rating'
import { SupportAttachments } from './SupportAttachments'
import { SupportSelect } from './SupportSelect'
import { useSupportAttachments } from './useSupportAttachments'
import { type SupportFormState, useSupportForm } from './useSupportForm'

const ratingRules = { min: 1 }

function RatingField({ control }: Pick<SupportFormState, 'control'>) {
  const { field } = useController({ control, name: 'rating', rules: ratingRules })
  return <Rating count={5} initValue={0} onChange={field.onChange} />
}

/** The form for support requests and feedback. */
export function SupportForm({ type }: { type: SupportFormType }) {
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'supportForm'>, 'supportForm'>>()
  const { form, categories, subCategories, requestTypes, isComplete, restart } = useSupportForm(type, params)
  const { control, formState, handleSubmit } = form
  const { isDirty } = formState
  const attachments = useSupportAttachments()
  useLeaveGuard(() => !isSending && (isDirty || attachments.count() > 0))
  const { mutateAsync } = useMutateSupportSubmitForm(type)
  const [send, isSending] = useOneCall(
    handleSubmit((values) =>
      mutateAsync({
        form: { ...values, subCategory: subCategories.data.length ? values.subCategory : null },
        attachments: attachments.all(),
      }).catch(() => undefined),
    ),
  )
  const scroll = useRef<ScrollView>(null)
  const name = `${type}Form` as const
  return (
    <ScreenRootView testID={TestIDs.supportCenter[name].screen} onRefresh={requestTypes.refetch}>
      <ScrollView
        scrollsToTop={scrollsToTop}
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <SupportSelect
          control={control}
          name="category"
          title={`supportCenter.${name}.selectAService`}
          choices={categories}
          onPicked={restart}
        />
        {subCategories.data.length || subCategories.isLoading || subCategories.isError ? (
          <SupportSelect
            control={control}
            name="subCategory"
            title={`supportCenter.${name}.selectACategory`}
            choices={subCategories}
          />
        ) : null}
        <SupportSelect
          control={control}
          name="requestType"
          title={`supportCenter.${name}.youWantTo`}
          choices={requestTypes}
        />
        {type === 'feedback' ? <RatingField control={control} /> : null}
        <FormTextField
          isAreaTex
          isRequired
          control={control}
          name="description"
          title="work.description"
          placeholder="supportCenter.yourCustomMessage"
          maxLength={MOST_LETTERS}
          rules={{ required: 'work.requiredField' }}
        />
        <SupportAttachments attachments={attachments} />
      </ScrollView>
      <FormFooter
        control={control}
        label="general.send"
        isSending={isSending}
        isBlocked={!isComplete}
        onSubmit={send}
        onAvoidInputOffset={() => scroll.current?.scrollToEnd()}
      />
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({ page: { gap: Spacing.XL, padding: Spacing.L } })
