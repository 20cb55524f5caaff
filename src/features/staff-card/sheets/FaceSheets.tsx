import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { AlertSheet } from '@/overlays/modals/AlertSheet'

export type EnrollFailProps = { onConfirm?: () => void }
export type PrepareMaskProps = { onConfirm?: () => void; onCancel?: () => void }

const Warning = () => <LottieView source={lotties.warning} style={GlobalStyle.lottieDefault} />
const Mask = () => <LottieView source={lotties.preapareMask} style={GlobalStyle.lottieDefault} />

export const EnrollFailSheet = ({ onConfirm }: EnrollFailProps) => (
  <AlertSheet
    CustomIcon={Warning}
    txTitle="staffCard.popupEnrollFail.title"
    txDesc="staffCard.popupEnrollFail.description"
    textConfirmBtn="staffCard.popupEnrollFail.textConfirm"
    isUseSafeArea
    onConfirm={onConfirm}
  />
)

export const PrepareMaskSheet = ({ onConfirm, onCancel }: PrepareMaskProps) => (
  <AlertSheet
    CustomIcon={Mask}
    txTitle="staffCard.popupPrepareMask.title"
    txDesc="staffCard.popupPrepareMask.description"
    textConfirmBtn="staffCard.popupPrepareMask.textConfirm"
    textCancelBtn="staffCard.popupPrepareMask.textCancel"
    isReverseButtons
    isUseSafeArea
    onConfirm={onConfirm}
    onCancel={onCancel}
  />
)
