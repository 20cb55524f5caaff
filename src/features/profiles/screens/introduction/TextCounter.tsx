import { observer } from 'mobx-react-lite'
import { BaseText } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'

export const MAX_LENGTH = 1000

export const TextCounter = observer(function TextCounter() {
  const { description } = useStores().introductionStore
  return <BaseText textColor={Colors.grey_05}>{`${description.length}/${MAX_LENGTH}`}</BaseText>
})
