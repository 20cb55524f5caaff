import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { ChildrenIcon } from '@/design-system/icons/ChildrenIcon'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { FamilyItem } from './FamilyItem'

export const FamilyHeader = observer(function FamilyHeader() {
  useLanguage()
  const { isMarried, totalChildren } = useStores().hrProfileStore
  return (
    <View style={styles.header}>
      <FamilyItem
        title={translate('profile.maritalStatus')}
        content={translate(isMarried ? 'profile.married' : 'profile.notMarried')}
      />
      <FamilyItem
        Icon={ChildrenIcon}
        title={translate('profile.numberOfChild')}
        content={String(totalChildren)}
      />
    </View>
  )
})

const styles = StyleSheet.create({ header: { marginBottom: Spacing.XS } })
