import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import type { Id, ShippingCarrier } from '../model/shipping'
import { ChoiceSheet } from './ChoiceSheet'

export type CarrierSelectProps = { carriers: ShippingCarrier[]; initCarrier?: Id; onApply: (id: Id) => void }

const CarrierRow = ({ name }: ShippingCarrier) => (
  <BaseText variant="subtitle2" fontStyle="bold" numberOfLines={1}>
    {name}
  </BaseText>
)

/** Selects one of the carriers that serve the chosen office. */
export const CarrierSelectSheet = ({
  carriers,
  initCarrier,
  ...props
}: CarrierSelectProps & { maxHeightAnimated?: MaxHeightAnimated }) => (
  <ChoiceSheet
    {...props}
    txTitle="work.carrier"
    items={carriers}
    initial={initCarrier}
    height={deviceHeight * 0.5}
    rowHeight={responsiveHeight(48)}
    renderRow={CarrierRow}
  />
)
