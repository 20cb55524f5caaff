import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { DocsFile } from '@/design-system/icons/DocsFile'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { PdfFile } from '@/design-system/icons/PdfFile'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { CapitalsTitle } from '@/overlays/sheets/CapitalsTitle'

export type AgentDownloadSheetProps = {
  /** Format names as the server returns them. */
  formats: string[]
  onSelectFormat: (format: string) => void
}

const icons: Record<string, IconComponent | undefined> = { pdf: PdfFile, docx: DocsFile, doc: DocsFile }

/** Asks the user for the file format of an exported answer. */
export function AgentDownloadSheet({ formats, onSelectFormat }: AgentDownloadSheetProps) {
  const { safeAreaInsets } = useCustomInset()
  return (
    <View style={{ paddingBottom: safeAreaInsets.bottom + 8 }}>
      <CapitalsTitle multilangKey="copilot.download_as" />
      {formats.map((format) => {
        const FormatIcon = icons[format.toLowerCase()] ?? BlankFile
        const pick = () => {
          hideBottomSheet()
          onSelectFormat(format)
        }
        return (
          <Touchable key={format} style={styles.row} onPress={pick}>
            <FormatIcon width={24} height={24} />
            <BaseText variant="subtitle2" fontStyle="semi-bold">
              {format.toUpperCase()}
            </BaseText>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 48,
    paddingHorizontal: Spacing.L,
  },
})
