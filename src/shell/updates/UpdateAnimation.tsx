import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'

export const UpdateAnimation = () => <LottieView source={lotties.systemUpdate} style={size} />

const size = { width: 100, height: 100 }
