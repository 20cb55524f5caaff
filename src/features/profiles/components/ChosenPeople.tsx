import { useLayoutEffect } from 'react'
import { ScrollView } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ignoreSecondTap } from '@/foundation/hooks/useCover'
import { useFirstTap } from '@/foundation/hooks/useFirstTap'
import type { Person } from './PersonTexts'

type Props<P> = { people: readonly P[]; onRemove: (person: P) => void }

/** A horizontal row of the selected people. Pressing a person removes them. */
export function ChosenPeople<P extends Person & { domain: string }>({ people, onRemove }: Props<P>) {
  const isShown = people.length > 0
  // biome-ignore lint/correctness/useExhaustiveDependencies: the row moves the list below when it comes or goes
  useLayoutEffect(ignoreSecondTap, [isShown])
  // Ignores the second tap of a double tap, because the next person has moved to the same place.
  const remove = useFirstTap(onRemove)
  if (!isShown) return null
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      testID="chosen-people"
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {people.map((person) => (
        <Touchable
          {...keepsFocus}
          key={person.domain}
          hitSlop={6}
          accessibilityLabel={`${translate('general.remove')} ${person.displayName || person.domain}`}
          style={styles.chip}
          onPress={() => remove(person)}
        >
          <UserAvatar source={{ uri: person.avatar }} size={24} />
          <BaseText variant="body1" numberOfLines={1} style={styles.name}>
            {person.displayName || person.domain}
          </BaseText>
          <CloseIcon width={10} height={10} color={Colors.grey_05} />
        </Touchable>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  content: { gap: Spacing.XS, paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    height: 32,
    paddingLeft: Spacing.XXS,
    paddingRight: Spacing.M,
    borderRadius: 16,
    backgroundColor: Colors.grey_01,
  },
  name: { maxWidth: 160 },
})
