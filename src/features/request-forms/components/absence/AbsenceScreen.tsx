import { type RouteProp, useRoute } from '@react-navigation/native'
import { type ComponentType, type ReactNode, useRef, useState } from 'react'
import { FormProvider, type UseFormReturn } from 'react-hook-form'
import { ScrollView } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { TaskRecord } from '@/features/work'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { FormFooter } from '@/overlays/form/FormFooter'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { type AbsenceForm, earlierRequest } from '../../model/absence'
import type { RequestedDays } from '../../queries/useRequestedDays'
import { AbsenceFields } from './AbsenceFields'

type Props<Values extends AbsenceForm> = {
  testID: string
  form: UseFormReturn<Values>
  requested: RequestedDays
  /** False: full days only. */
  isAllowEdit?: boolean
  /** Disables the submit button even if the fields are valid and the days have loaded. */
  isBlocked?: boolean
  send: (values: Values) => Promise<unknown>
  /** Rendered above the shared fields. */
  children?: ReactNode
}

/** The screen of leave and work-from-home requests. */
export function AbsenceScreen<Values extends AbsenceForm>(props: Props<Values>) {
  const { form, requested, send } = props
  const { control, formState, handleSubmit } = form
  const { isDirty } = formState
  useLeaveGuard(() => isDirty && !isSending)
  const [submit, isSending] = useOneCall(handleSubmit((values) => send(values).catch(() => undefined)))
  const scroll = useRef<ScrollView>(null)
  return (
    <ScreenRootView testID={props.testID} onRefresh={requested.refetch}>
      <FormProvider {...form}>
        <ScrollView
          scrollsToTop={scrollsToTop}
          ref={scroll}
          keyboardShouldPersistTaps="handled"
          // Ignores touches while the request is in flight, because changes would not be sent.
          contentContainerStyle={[styles.page, isSending && styles.resting]}
        >
          {props.children}
          <AbsenceFields requested={requested} isAllowEdit={props.isAllowEdit} />
        </ScrollView>
        <FormFooter
          control={control}
          isSending={isSending}
          isBlocked={props.isBlocked || !requested.areCurrent}
          onSubmit={submit}
          onAvoidInputOffset={() => scroll.current?.scrollToEnd()}
        />
      </FormProvider>
    </ScreenRootView>
  )
}

export type RequestProps = { earlier?: Partial<TaskRecord>; onSent: () => void }

/** Creates a screen whose form starts with the request to replace, and is reset after a request was sent. */
export const openedWithEarlier = (Form: ComponentType<RequestProps>) =>
  function AbsenceRoute() {
    const { params } = useRoute<RouteProp<Pick<RouteParams, 'leaveRequest'>, 'leaveRequest'>>()
    const [sent, setSent] = useState(0)
    return (
      <Form
        key={sent}
        earlier={sent ? undefined : earlierRequest(params?.data)}
        onSent={() => setSent(sent + 1)}
      />
    )
  }

const styles = StyleSheet.create({
  page: { gap: Spacing.XL, padding: Spacing.L },
  resting: { pointerEvents: 'none' },
})
