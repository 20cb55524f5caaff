import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { Group } from '@/design-system/icons/Group'
import { Public } from '@/design-system/icons/Public'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { SheetProps } from '@/foundation/registries/sheetProps'
import type { TextKey } from '@/i18n/textKeys'

type OptionProps = {
  Icon: IconComponent
  title: TextKey
  /** Shown in place of the title. */
  name?: string
  description: TextKey
  isSelected: boolean
  opensList?: boolean
  onPress: () => void
}

function FeedDestinationOption(props: OptionProps) {
  const { primary } = useTheme()
  const { Icon, name, isSelected } = props
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={styles.option}
      onPress={props.onPress}
    >
      <Icon width={FontSize.XL} color={Colors.black_03} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <BaseText
            variant="subtitle2"
            fontStyle="medium"
            numberOfLines={1}
            multilangKey={name ? undefined : props.title}
            style={styles.name}
          >
            {name}
          </BaseText>
          {props.opensList ? <ChevronRight width={6} color={Colors.black_03} /> : null}
        </View>
        <BaseText textColor={Colors.grey_05} multilangKey={props.description} />
      </View>
      <View style={[styles.ring, isSelected && { borderColor: primary }]}>
        {isSelected ? <View style={[styles.dot, { backgroundColor: primary }]} /> : null}
      </View>
    </Touchable>
  )
}

/** Asks whether a post goes to the author's own wall or to a group. */
export function SelectFeedDestinationSheet({
  currentDestination: { type, data },
  onSelectFeedDestinationType,
}: SheetProps['selectFeedDestination']) {
  const { bottom } = useCustomInset()
  const groupName = type === 'Group' ? data.name : ''
  return (
    <View style={{ paddingBottom: bottom }}>
      <View style={styles.header}>
        <BaseText variant="h3" fontStyle="medium" multilangKey="orvex.post.whoSeePost" />
        <BaseText textColor={Colors.grey_05} multilangKey="orvex.post.seePostDesc" />
      </View>
      <FeedDestinationOption
        Icon={Public}
        title="orvex.post.myWall"
        description="orvex.post.anyoneOnZuRidor"
        isSelected={type === 'Public'}
        onPress={() => onSelectFeedDestinationType('Public')}
      />
      <FeedDestinationOption
        Icon={Group}
        opensList
        title="orvex.post.group"
        name={groupName}
        description={groupName ? 'orvex.post.anyoneInGroupSeePost' : 'orvex.post.selectGroupYourAreIn'}
        isSelected={type === 'Group'}
        onPress={() => onSelectFeedDestinationType('Group')}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    gap: Spacing.XXS,
    padding: Spacing.L,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.grey_10,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
  },
  texts: { flex: 1 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1 },
  ring: {
    width: FontSize.XL,
    height: FontSize.XL,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: FontSize.XL / 2,
    borderColor: Colors.grey_06,
  },
  dot: {
    width: FontSize.M,
    height: FontSize.M,
    borderRadius: FontSize.M / 2,
  },
})
