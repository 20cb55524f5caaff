import { Fragment, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ArtifactChart } from '@/design-system/icons/ArtifactChart'
import { ArtifactDiagram } from '@/design-system/icons/ArtifactDiagram'
import { ArtifactHtmlPage } from '@/design-system/icons/ArtifactHtmlPage'
import { ArtifactReactApp } from '@/design-system/icons/ArtifactReactApp'
import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { leaveSheetFor } from '@/overlays/hosts/calls'

export type NewArtifactType = 'react' | 'html' | 'chart' | 'diagram'
export type CreateArtifactSheetProps = { onSelectType: (type: NewArtifactType) => void }

const TYPES = [
  { type: 'react', Icon: ArtifactReactApp },
  { type: 'html', Icon: ArtifactHtmlPage },
  { type: 'chart', Icon: ArtifactChart },
  { type: 'diagram', Icon: ArtifactDiagram },
] as const

/** Asks what kind of artifact to start. */
export function CreateArtifactSheet({ onSelectType }: CreateArtifactSheetProps) {
  const { primary, primary_1 } = useTheme()
  const { bottom } = useCustomInset()
  const isChosen = useRef(false)

  const choose = (type: NewArtifactType) => {
    if (isChosen.current) return
    isChosen.current = true
    leaveSheetFor(() => onSelectType(type))
  }
  return (
    <View style={{ paddingBottom: bottom }}>
      <BaseText
        fontStyle="semi-bold"
        textColor={Colors.grey_05}
        multilangKey="copilot.create_artifact_sheet_title"
        style={styles.title}
      />
      {TYPES.map(({ type, Icon }, index) => (
        <Fragment key={type}>
          {index ? <View style={styles.line} /> : null}
          <Touchable style={styles.row} onPress={() => choose(type)}>
            <View style={[styles.tile, { backgroundColor: primary_1 }]}>
              <Icon width={20} height={20} color={primary} />
            </View>
            <BaseText
              variant="subtitle1"
              multilangKey={`copilot.create_artifact_type_${type}`}
              style={styles.label}
            />
            <ChevronRight width={14} height={14} color={Colors.grey_05} />
          </Touchable>
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS, textTransform: 'uppercase' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.L,
  },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.S,
  },
  label: { flex: 1 },
  // Starts at the left edge of the labels.
  line: { height: 1, marginLeft: Spacing.L + 52, backgroundColor: AppTheme.neutral_4 },
})
