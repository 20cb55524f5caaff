import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { VersionIcon } from '@/design-system/icons/VersionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { DropdownMenu } from '@/overlays/menus/DropdownMenu'
import { useDropdown } from '@/overlays/menus/useDropdown'
import { useFileVersions } from '../../hooks/useFileVersions'
import { formatVersionLabel } from './shareTexts'

type Props = {
  conversationId: string
  path: string
  /** `null` is the latest published version. */
  version: number | null
  onChoose: (version: number | null) => void
}

/** The version that a link opens, with a menu to choose another one. */
export function VersionRow({ conversationId, path, version, onChoose }: Props) {
  const { versions, load, isLoading } = useFileVersions(conversationId, path)
  const { anchor, open, menu } = useDropdown()
  const toggle = () => {
    open()
    void load()
  }
  const createdAt = versions?.find((each) => each.version === version)?.createdAt
  return (
    <View ref={anchor} collapsable={false} style={styles.row}>
      <VersionIcon width={18} height={18} color={Colors.black_03} />
      <BaseText variant="subtitle2" multilangKey="copilot.version" style={styles.label} />
      <Touchable testID="artifact-version" hitSlop={6} style={styles.chip} onPress={toggle}>
        <BaseText
          variant="subtitle2"
          fontStyle="medium"
          numberOfLines={1}
          multilangKey={version === null ? 'copilot.lastest_published' : undefined}
        >
          {version === null ? undefined : formatVersionLabel(version, createdAt)}
        </BaseText>
        <ChevronDown width={12} height={12} color={Colors.grey_05} />
      </Touchable>
      <DropdownMenu
        {...menu}
        width="box"
        entries={[
          {
            label: 'copilot.lastest_published',
            isChosen: version === null,
            onPress: () => onChoose(null),
          },
          isLoading && { label: 'general.loading', onPress: open },
          ...(versions ?? []).map((each) => ({
            text: formatVersionLabel(each.version, each.createdAt),
            isChosen: each.version === version,
            onPress: () => onChoose(each.version),
          })),
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S, marginHorizontal: Spacing.L },
  label: { flex: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
})
