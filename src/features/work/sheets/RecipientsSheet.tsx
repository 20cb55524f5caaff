import { useCallback, useMemo, useState } from 'react'
import { Animated, View } from 'react-native'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { AppTab } from '@/design-system/layout/AppTab'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight } from '@/foundation/constants/deviceSize'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { TemplateHeaderSheet } from '@/overlays/sheets/TemplateHeaderSheet'
import { ItemRecipient } from '../components/parcels/ItemRecipient'
import { groupRecipients, type RecipientEntry, type RecipientTab } from '../services/parcels'

export type RecipientsSheetProps = { recipients: RecipientEntry[]; onClose: () => void }

type Props = RecipientsSheetProps & { maxHeightAnimated?: MaxHeightAnimated }

const PAUSE_MS = 200

const TABS: [RecipientTab, TextKey][] = [
  ['all', 'general.all'],
  ['open', 'work.taskStatus_open'],
  ['awaitingPickup', 'work.taskStatus_awaitingPickup'],
  ['pickedUp', 'work.taskStatus_pickedUp'],
  ['cancelled', 'work.taskStatus_cancel'],
]

const renderItem = ({ item: [, recipient] }: RowInfo<RecipientEntry>) => (
  <ItemRecipient recipient={recipient} style={styles.recipient} />
)
const placeOf = ([place]: RecipientEntry) => place

/** All recipients of a parcel request, in tabs by the status of their parcels. */
export function RecipientsSheet({ recipients, onClose, maxHeightAnimated }: Props) {
  const { bottom } = useCustomInset()
  const [search, setSearch] = useState('')
  const groups = useMemo(() => groupRecipients(recipients, search), [recipients, search])
  const routes = TABS.map(([key, label]) => ({
    key,
    tabBarLabel: `${translate(label)} (${groups[key].length})`,
    entries: groups[key],
  }))
  const renderScene = useCallback(
    ({ route }: { route: (typeof routes)[number] }) => (
      <FlatList
        data={route.entries}
        renderItem={renderItem}
        keyExtractor={placeOf}
        showEmptyListMessage={false}
        separatorSize="none"
        estimatedItemSize={170}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      />
    ),
    [],
  )
  return (
    <Animated.View
      style={{ height: 0.86 * deviceHeight, maxHeight: maxHeightAnimated, paddingBottom: bottom }}
    >
      <TemplateHeaderSheet txTitle="work.recipientList" isShowRightCloseIcon onClose={onClose} />
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          prefix={<SearchIcon color={AppTheme.character_secondary_2} />}
          placeholder={translate('work.searchRecipient')}
          textStyle={styles.text}
          styleWrapper={styles.field}
          debounceDuration={PAUSE_MS}
          onChangeText={setSearch}
          onClearText={() => setSearch('')}
        />
      </View>
      <AppTab
        routes={routes}
        renderScene={renderScene}
        wrapTabs
        labelColor={AppTheme.character_secondary_2}
      />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  field: { borderWidth: 0, borderRadius: Spacing.XS, backgroundColor: AppTheme.neutral_3 },
  /** Small enough to show the whole placeholder. */
  text: { fontSize: FontSize.MS },
  recipient: { marginTop: Spacing.M, marginHorizontal: Spacing.L },
})
