import { useMemo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { Tag } from './Tag'

type WorkHeaderProps = {
  creatorName?: string | null
  creatorAvatar?: string | null
  workTag: string
  createdTime: string
  containerStyle?: StyleProp<ViewStyle>
  onPressCreatorProfile?: () => void
}

const reach = { top: 5, bottom: 5, right: 10 }

/** The creator, the age and the service of a request. */
export function WorkHeader(props: WorkHeaderProps) {
  const { creatorName, creatorAvatar, workTag, createdTime, containerStyle, onPressCreatorProfile } = props
  const language = useLanguage()
  const returned = useMinuteOfReturn()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the text depends on the language and the time
  const age = useMemo(() => dayjs(createdTime).fromNow(), [createdTime, language, returned])
  return (
    <View style={[styles.row, containerStyle]}>
      <UserAvatar
        source={{ uri: creatorAvatar }}
        size={36}
        pressable
        accessibilityLabel={creatorName ?? ''}
        onPress={() => onPressCreatorProfile?.()}
      />
      <View style={styles.column}>
        <Button.Text
          label={creatorName ?? ''}
          labelStyle={styles.name}
          hitSlop={reach}
          style={styles.nameButton}
          onPress={() => onPressCreatorProfile?.()}
        />
        <BaseText variant="subtitle2" style={styles.age}>
          {age}
        </BaseText>
      </View>
      {workTag ? (
        <Tag variant="warn" style={styles.tag}>
          {workTag}
        </Tag>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.S },
  column: { flex: 1, alignItems: 'flex-start' },
  tag: { maxWidth: '45%' },
  nameButton: { maxWidth: '100%' },
  name: { color: Colors.black_03 },
  age: { color: AppTheme.neutral_7, fontSize: FontSize.M, lineHeight: FontSize.L },
})
