import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { ChevronUp } from '@/design-system/icons/ChevronUp'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { blockBox } from './blockBox'

export type CollapsibleBlockProps = {
  icon: IconComponent
  title: TextKey
  intro?: string
  children?: ReactNode
  defaultExpanded?: boolean
}

const CHEVRON = responsiveWidth(12)

/** A framed block of an answer. A tap on its header expands or collapses it. */
export function CollapsibleBlock(props: CollapsibleBlockProps) {
  const { icon: Icon, title, intro, children, defaultExpanded = false } = props
  const [isOpen, setIsOpen] = useState(defaultExpanded)
  const Chevron = isOpen ? ChevronUp : ChevronDown
  return (
    <View style={styles.box}>
      <Touchable aria-expanded={isOpen} style={styles.header} onPress={() => setIsOpen(!isOpen)}>
        <Icon width={16} height={16} color={AppTheme.character_primary} />
        <BaseText variant="subtitle2" fontStyle="medium" multilangKey={title} style={styles.title} />
        <Chevron width={CHEVRON} height={CHEVRON} color={Colors.grey_05} />
      </Touchable>
      {isOpen ? (
        <View style={styles.content}>
          {intro ? (
            <BaseText variant="subtitle2" fontStyle="semi-bold" style={styles.intro}>
              {intro}
            </BaseText>
          ) : null}
          {children}
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  box: blockBox,
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minHeight: 44,
    paddingHorizontal: Spacing.M,
  },
  title: { flex: 1, color: AppTheme.character_primary },
  content: {
    gap: Spacing.XXXS,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    borderTopWidth: 1,
    borderTopColor: AppTheme.neutral_4,
  },
  intro: { paddingVertical: Spacing.XXS, color: AppTheme.neutral_8 },
})
