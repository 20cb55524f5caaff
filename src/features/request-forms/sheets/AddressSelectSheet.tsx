import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { Colors } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import type { Id, ShippingSite } from '../model/shipping'
import { ChoiceSheet } from './ChoiceSheet'

export type AddressSelectProps = { sites: ShippingSite[]; initAddress?: Id; onApply: (id: Id) => void }

const SiteRow = ({ name, address }: ShippingSite) => (
  <>
    <BaseText variant="subtitle2" fontStyle="bold" numberOfLines={1}>
      {name}
    </BaseText>
    <BaseText variant="subtitle2" numberOfLines={2} textColor={Colors.grey_05}>
      {address}
    </BaseText>
  </>
)

/** Selects the office from which the parcels are sent. */
export const AddressSelectSheet = ({
  sites,
  initAddress,
  ...props
}: AddressSelectProps & { maxHeightAnimated?: MaxHeightAnimated }) => (
  <ChoiceSheet
    {...props}
    txTitle="work.officeAddress"
    items={sites}
    initial={initAddress}
    height={deviceHeight * 0.7}
    rowHeight={responsiveHeight(78)}
    renderRow={SiteRow}
  />
)
