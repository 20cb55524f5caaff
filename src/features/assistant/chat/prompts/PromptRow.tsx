import { Touchable } from '@/design-system/buttons/Touchable'
import { PromptDefaultIcon } from '@/design-system/icons/PromptDefaultIcon'
import { Picture } from '@/design-system/layout/Picture'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import type { PromptGallery } from '../../model/records'
import { getTranslation } from './promptTexts'

type Props = { prompt: PromptGallery; language: string; onSelectPrompt: (content: string) => void }

/** A prompt in a sheet. A tap closes the sheet and passes on the text of the prompt. */
export function PromptRow({ prompt, language, onSelectPrompt }: Props) {
  const { primary } = useTheme()
  const translation = getTranslation(prompt.promptTranslations, language)
  if (!translation) return null
  const pick = () => {
    hideBottomSheet()
    onSelectPrompt(translation.content)
  }
  return (
    <Touchable style={styles.row} onPress={pick}>
      {prompt.icon ? (
        <Picture source={prompt.icon} contentFit="contain" style={styles.icon} />
      ) : (
        <PromptDefaultIcon width={size} height={size} color={primary} />
      )}
      <BaseText variant="subtitle2" numberOfLines={2} style={styles.name}>
        {translation.name}
      </BaseText>
    </Touchable>
  )
}

const size = responsiveWidth(20)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.L,
  },
  icon: { width: size, height: size },
  name: { flex: 1 },
})
