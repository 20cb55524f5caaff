import { FailureBoundary } from '@/design-system/feedback/FailureBoundary'
import type { Hit } from '../../model/hits'
import type { SearchScreenType } from '../../model/SearchVisit'
import { viewOf } from '../hitViews'

type Props = { source?: string; data: Hit; screenType: SearchScreenType }

/** A hit, rendered by the component for its source: in full in the results, in a short form elsewhere. */
export function HitItem({ source, data, screenType }: Props) {
  const Item = viewOf(source)?.Item
  return Item ? (
    <FailureBoundary of={data}>
      <Item data={data} screenType={screenType} hasResultSearch={screenType === 'search'} />
    </FailureBoundary>
  ) : null
}
