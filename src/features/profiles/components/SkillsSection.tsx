import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { MovingView } from '@/design-system/layout/MovingView'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { SkillRecord } from '../model/UserModel'
import { SeeTranslation } from './SeeTranslation'

export type SkillsSectionProps = {
  title: string
  skills: readonly SkillRecord[]
  /** App language of the names. */
  language: string
  description?: string
  /** The icon that removes a skill. */
  isShowRightIcon?: boolean
  onPressRightIcon?: (skill: SkillRecord, index: number) => void
  isShowSeeTranslate?: boolean
  onSeeTranslate?: () => void
}

/** Skills or core values under their title. */
export const SkillsSection = observer(function SkillsSection({
  title,
  skills,
  language,
  description,
  isShowRightIcon = true,
  onPressRightIcon,
  isShowSeeTranslate = false,
  onSeeTranslate,
}: SkillsSectionProps) {
  const { primary, primary_1 } = useTheme()
  return (
    <View>
      <BaseText variant="subtitle1" fontStyle="medium" style={styles.title}>
        {title}
      </BaseText>
      {isShowSeeTranslate ? <SeeTranslation style={styles.part} onPress={onSeeTranslate} /> : null}
      {description ? (
        <BaseText textColor={Colors.grey_05} style={styles.part}>
          {description}
        </BaseText>
      ) : null}
      <View style={styles.chips}>
        {skills.map((skill, index) => (
          <MovingView key={`${skill.type} ${skill.id}`}>
            <View style={[styles.chip, { backgroundColor: primary_1 }]}>
              <BaseText variant="subtitle2" textColor={primary} style={styles.name}>
                {skill.skillName[language]}
              </BaseText>
              {isShowRightIcon ? (
                <Button.Icon
                  icon="CloseIcon"
                  iconSize="M"
                  stroke={Colors.orange_01}
                  accessibilityLabel={`${translate('general.remove')} ${skill.skillName[language]}`}
                  onPress={() => onPressRightIcon?.(skill, index)}
                />
              ) : null}
            </View>
          </MovingView>
        ))}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  title: { marginBottom: Spacing.M },
  part: { marginBottom: Spacing.S },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.S },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.XS,
    borderRadius: Radius.S,
  },
  name: { flexShrink: 1, minWidth: 0 },
})
