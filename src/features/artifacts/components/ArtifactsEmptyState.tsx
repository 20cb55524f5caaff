import { View } from 'react-native'
import { ArtifactChart } from '@/design-system/icons/ArtifactChart'
import { ArtifactHtmlPage } from '@/design-system/icons/ArtifactHtmlPage'
import { ArtifactReactApp } from '@/design-system/icons/ArtifactReactApp'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'

/** The empty state of the list: there are no artifacts yet, or none match the search. */
export function ArtifactsEmptyState({ isFiltered }: { isFiltered: boolean }) {
  const { primary } = useTheme()
  return (
    <View style={styles.root} testID="artifacts-empty">
      <View style={styles.chips}>
        <View style={[styles.chip, styles.left]}>
          <ArtifactHtmlPage width={22} height={22} color={Colors.grey_05} />
        </View>
        <View style={[styles.chip, styles.middle]}>
          <ArtifactReactApp width={28} height={28} color={primary} />
        </View>
        <View style={[styles.chip, styles.right]}>
          <ArtifactChart width={22} height={22} color={Colors.grey_05} />
        </View>
      </View>
      <BaseText
        variant="h4"
        fontStyle="semi-bold"
        multilangKey={isFiltered ? 'copilot.no_artifacts_found' : 'copilot.no_artifacts_title'}
        style={styles.text}
      />
      <BaseText
        variant="subtitle2"
        textColor={Colors.grey_05}
        multilangKey={
          isFiltered ? 'copilot.no_artifacts_search_description' : 'copilot.no_artifacts_description'
        }
        style={styles.text}
      />
    </View>
  )
}

const OUTER = responsiveHeight(48)
const MIDDLE = responsiveHeight(60)
const OVERLAP = -responsiveHeight(10)

const styles = StyleSheet.create({
  root: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XS,
    paddingHorizontal: Spacing.XXXL,
  },
  chips: { flexDirection: 'row', alignItems: 'center', marginBottom: Spacing.M },
  chip: {
    width: OUTER,
    height: OUTER,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.SM,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.12)',
  },
  left: { transform: [{ rotate: '-10deg' }] },
  middle: { zIndex: 1, width: MIDDLE, height: MIDDLE, marginHorizontal: OVERLAP, borderRadius: Radius.M },
  right: { transform: [{ rotate: '10deg' }] },
  text: { textAlign: 'center' },
})
