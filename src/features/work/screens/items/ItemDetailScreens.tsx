import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { AssetRows, PurchaseRows } from '../../components/tiles/ItemRows'
import { ItemSections } from '../../components/tiles/ItemSections'

type Props<Name extends 'itemDetail' | 'purchaseItemDetail'> = { route: { params?: RouteParams[Name] } }

/** The layout of a screen with all items of a request. */
function ItemList({ hasCaption = true, children }: { hasCaption?: boolean; children: ReactNode }) {
  const { bottom } = useCustomInset()
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      {hasCaption ? <BaseText textColor={Colors.grey_05} multilangKey="work.itemList" /> : null}
      {children}
    </ScrollView>
  )
}

const Assets = ({ route: { params }, hasCaption }: Props<'itemDetail'> & { hasCaption?: boolean }) => (
  <ItemList hasCaption={hasCaption}>
    <ItemSections
      items={params?.data ?? []}
      nameOf={({ name }) => name}
      renderRows={({ asset }) => <AssetRows asset={asset} workflowId={params?.workflowId ?? ''} />}
    />
  </ItemList>
)

const Purchases = ({ route }: Props<'purchaseItemDetail'>) => (
  <ItemList>
    <ItemSections
      items={route.params?.data ?? []}
      nameOf={({ category }) => category}
      renderRows={(line) => <PurchaseRows line={line} />}
    />
  </ItemList>
)

export const RequestItemDetail = (props: Props<'itemDetail'>) => <Assets {...props} />
export const TaskItemDetail = (props: Props<'itemDetail'>) => <Assets {...props} hasCaption={false} />
export const RequestPurchaseItemDetail = Purchases
export const TaskPurchaseItemDetail = Purchases

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white_01 },
  content: { gap: Spacing.XS, padding: Spacing.L },
})
