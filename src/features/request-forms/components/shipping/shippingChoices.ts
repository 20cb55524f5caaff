import { BubbleWrappingIcon } from '@/design-system/icons/BubbleWrappingIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { EyeOtherIcon } from '@/design-system/icons/EyeOtherIcon'
import { HandDeliveryIcon } from '@/design-system/icons/HandDeliveryIcon'
import { NotiSquareRingIcon } from '@/design-system/icons/NotiSquareRingIcon'
import { PriceTagIcon } from '@/design-system/icons/PriceTagIcon'
import { ShieldDocumentIcon } from '@/design-system/icons/ShieldDocumentIcon'
import { Truck } from '@/design-system/icons/Truck'
import { TruckBoiltGreen } from '@/design-system/icons/TruckBoiltGreen'
import { TruckBoltYellow } from '@/design-system/icons/TruckBoltYellow'
import { TruckFast } from '@/design-system/icons/TruckFast'
import { WoodenCratingIcon } from '@/design-system/icons/WoodenCratingIcon'
import { keyOrText, type TextKey } from '@/i18n/textKeys'
import type { AdditionalServiceKey, ShippingMethodKey } from '../../model/shipping'

export type ShippingChoice = [Icon: IconComponent, title: TextKey, subtitle?: TextKey]

export const SHIPPING_METHOD_CONFIG: Record<ShippingMethodKey, ShippingChoice> = {
  express_delivery: [TruckFast, 'work.expressDelivery', 'work.expressDeliverySub'],
  urgent_delivery_before_9am: [
    TruckBoltYellow,
    'work.urgentDeliveryBefore9AM',
    'work.urgentDeliveryBefore9AMSub',
  ],
  // This translation key ends with a space.
  urgent_delivery_same_day: [TruckBoiltGreen, 'work.urgentDelivery ', 'work.urgentDeliverySub'],
  road_transport: [Truck, 'work.roadTransport', 'work.roadTransportSub'],
}

/** The method of a saved request may be unknown to the app. Then the server's text is shown. */
export const methodChoice = (key = ''): ShippingChoice =>
  SHIPPING_METHOD_CONFIG[key as ShippingMethodKey] ?? [Truck, keyOrText(key)]

export const ADDITIONAL_SERVICE_CONFIG: Record<AdditionalServiceKey, ShippingChoice> = {
  bubble_wrapping: [BubbleWrappingIcon, 'work.bubbleWrapping', 'work.bubbleWrappingSub'],
  delivery_notification: [NotiSquareRingIcon, 'work.deliveryNotification', 'work.deliveryNotificationSub'],
  enhanced_security_measures: [
    ShieldDocumentIcon,
    'work.enhancedSecurityMeasures',
    'work.enhancedSecurityMeasuresSub',
  ],
  hand_to_recipient_delivery: [
    HandDeliveryIcon,
    'work.handToRecipientDelivery',
    'work.handToRecipientDeliverySub',
  ],
  joint_inspection: [EyeOtherIcon, 'work.joinInspection', 'work.joinInspectionSub'],
  value_declaration: [PriceTagIcon, 'work.valueDeclaration', 'work.valueDeclarationSub'],
  wooden_crating: [WoodenCratingIcon, 'work.woodenCrating', 'work.woodenCratingSub'],
}
