import { memo, type ReactNode } from 'react'
import isEqual from 'react-fast-compare'
import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { isPostal, titleOf } from '../services/display'
import { AFParcel } from './requests/AFParcel'
import { AFPostal } from './requests/AFPostal'
import { DIdiz } from './requests/DIdiz'
import { EForm } from './requests/EForm'
import { EFormV2 } from './requests/EFormV2'
import { ERP } from './requests/ERP'
import { ESign } from './requests/ESign'
import { ESP } from './requests/ESP'
import { Expense } from './requests/Expense'
import { FaceID } from './requests/FaceID'
import { HR } from './requests/HR'
import { IT } from './requests/IT'
import { RequestApproval } from './requests/RequestApproval'
import type { RequestContentProps, RequestProps } from './requests/requestProps'

type Draw = (request: RequestProps, callbacks: RequestContentProps) => ReactNode

/** The layout of each service by its code. */
const layouts: Record<string, Draw | undefined> = {
  HR: (request) => <HR {...request} />,
  IT: (request, { onSeeAll }) => <IT {...request} onSeeAll={onSeeAll} />,
  ERP: (request, { onSeePurchase }) => <ERP {...request} onSeeAll={onSeePurchase} />,
  EForm: (request, { onPressImage }) =>
    request.item.taskService.version === 2 ? (
      <EFormV2 {...request} onPressImage={(address) => onPressImage?.(0, address)} />
    ) : (
      <EForm {...request} />
    ),
  ESP_Arppoval: (request) => <RequestApproval {...request} />,
  ESP: (request) => <ESP {...request} />,
  SR: (request) => <ESP {...request} />,
  ESign: (request) => <ESign {...request} />,
  FaceID: (request, { onPressImage }) => <FaceID {...request} onPressImage={onPressImage} />,
  DIdiz: (request) => <DIdiz {...request} />,
  AF: (request) => (isPostal(request.item) ? <AFPostal {...request} /> : <AFParcel {...request} />),
  EXPENSE: (request) => <Expense {...request} />,
}

/**
 * The content of a task or request, in the layout of its service. If the content fails to render, the rest of
 * the card stays: the person, the status and the actions.
 */
export const TaskRequestContent = memo(function TaskRequestContent(props: RequestContentProps) {
  const { data, onPress } = props
  const language = useLanguage()
  const { type } = data.taskService
  // Whoever is asked to approve must see what it is about, so other services get a plain layout.
  const draw = Object.hasOwn(layouts, type) ? layouts[type] : type ? layouts.ESP_Arppoval : undefined
  return (
    <FailureBoundary of={data}>
      {draw?.({ item: data, title: titleOf(data, language), onPress }, props)}
    </FailureBoundary>
  )
}, isEqual)
