import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { openLink } from '@/foundation/navigation/openLink'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { QuickActionItem } from './QuickActionItem'
import { QuickActionSke } from './QuickActionSke'
import { widgetStyles } from './widgetStyles'

const Placeholder = () => (
  <Skeleton.List
    horizontal
    amount={3}
    separatorSize="none"
    template={<QuickActionSke />}
    containerStyle={[widgetStyles.row, styles.row]}
  />
)

/** The shortcuts that administrators have set up. */
export const QuickActionWidget = observer(function QuickActionWidget() {
  const lang = useLanguage() as AppLanguageCode
  const { quickActionList, quickActionLoading, quickActions } = useStores().homeStore
  // Also shows the placeholder while a failed request is retried.
  const isLoading = quickActionLoading || (quickActions.isWaiting && quickActionList.length === 0)
  const isMissing = quickActions.isFailed && quickActionList.length === 0
  if (!isLoading && quickActionList.length === 0 && !isMissing) return null
  return (
    <View>
      <View style={widgetStyles.header}>
        <BaseText variant="subtitle1" fontStyle="bold" multilangKey="dashBoard.youMayNeed" />
        <BaseText textColor={Colors.fg_subtitle} multilangKey="dashBoard.youMayNeedDesc" />
      </View>
      {isLoading ? (
        <Placeholder />
      ) : isMissing ? (
        <LoadFailure onRetry={quickActions.refresh} style={widgetStyles.header} />
      ) : (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[widgetStyles.row, styles.row]}
        >
          {quickActionList.map(({ content, icon, link }, index) => (
            <QuickActionItem key={index} data={content[lang]} icon={icon} onPress={() => openLink(link)} />
          ))}
        </ScrollView>
      )}
    </View>
  )
})

// Fits names of two lines. Otherwise the page would move when the shortcuts have loaded.
const styles = StyleSheet.create({ row: { minHeight: 124 } })
