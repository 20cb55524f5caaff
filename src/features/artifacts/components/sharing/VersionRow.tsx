import { useRef, useState } from 'react'
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { VersionIcon } from '@/design-system/icons/VersionIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { PortalHostName } from '@/foundation/constants/AppConstants'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { Portal } from '@/overlays/hosts/portal'
import { useFileVersions } from '../../hooks/useFileVersions'
import { type Box, placeDropdown } from './placeDropdown'
import { formatVersionLabel } from './shareTexts'

type Props = {
  conversationId: string
  path: string
  /** Nothing is the latest published one. */
  version: number | null
  onChoose: (version: number | null) => void
}

/** The version that a link leads to, and the list to choose another from. */
export function VersionRow({ conversationId, path, version, onChoose }: Props) {
  const { versions, load, isLoading } = useFileVersions(conversationId, path)
  const { height } = useWindowDimensions()
  const { bottom } = useCustomInset()
  const row = useRef<View>(null)
  const [box, setBox] = useState<Box>()
  const close = () => setBox(undefined)
  useBackHandler(() => {
    if (box) close()
    return !box
  }, [box])

  const toggle = () => {
    if (box) close()
    else row.current?.measureInWindow((x, y, width, rowHeight) => setBox({ x, y, width, height: rowHeight }))
    void load()
  }
  const choose = (next: number | null) => {
    close()
    onChoose(next)
  }
  const createdAt = versions?.find((each) => each.version === version)?.createdAt
  return (
    <View ref={row} collapsable={false} style={styles.row}>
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
      {box ? (
        <Portal hostName={PortalHostName.Dropdown}>
          <Pressable accessibilityRole="none" tabIndex={-1} style={styles.beside} onPress={close} />
          <View role="menu" style={[styles.list, placeDropdown(box, height, bottom)]}>
            <ScrollView>
              <VersionOption isChosen={version === null} onPress={() => choose(null)} />
              {isLoading ? (
                <BaseText
                  variant="subtitle2"
                  textColor={Colors.grey_05}
                  multilangKey="general.loading"
                  style={styles.option}
                />
              ) : null}
              {versions?.map((each) => (
                <VersionOption
                  key={each.id}
                  label={formatVersionLabel(each.version, each.createdAt)}
                  isChosen={each.version === version}
                  onPress={() => choose(each.version)}
                />
              ))}
            </ScrollView>
          </View>
        </Portal>
      ) : null}
    </View>
  )
}

type OptionProps = { label?: string; isChosen: boolean; onPress: () => void }

function VersionOption({ label, isChosen, onPress }: OptionProps) {
  const { primary } = useTheme()
  return (
    <Touchable
      accessibilityRole="menuitem"
      accessibilityState={{ selected: isChosen }}
      style={styles.option}
      onPress={onPress}
    >
      <BaseText
        variant="subtitle2"
        multilangKey={label ? undefined : 'copilot.lastest_published'}
        style={styles.label}
      >
        {label}
      </BaseText>
      {isChosen ? <CheckIcon width={16} height={16} color={primary} /> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create((theme) => ({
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
    borderColor: theme.neutral_5,
    borderRadius: Radius.S,
  },
  beside: { ...absoluteFill, cursor: 'auto' },
  list: {
    position: 'absolute',
    borderWidth: 1,
    borderColor: theme.neutral_4,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
    boxShadow: '0 4px 20px rgba(0, 0, 0, 0.16)',
    overflow: 'hidden',
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingVertical: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
}))
