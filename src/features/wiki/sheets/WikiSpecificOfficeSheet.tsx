import { Animated, ScrollView } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { mapComponents } from '@/overlays/media/mapComponents'

export type WikiSpecificOfficeSheetProps = { dataOffice: string[] }

/** The offices to which a document applies. */
export function WikiSpecificOfficeSheet(
  props: WikiSpecificOfficeSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { dataOffice, maxHeightAnimated } = props
  const { bottom } = useCustomInset()
  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom }]}>
        {mapComponents(
          dataOffice,
          (office, index) => (
            <BaseText key={index} variant="body1" style={styles.office}>
              {office}
            </BaseText>
          ),
          (index) => (
            <SizedBox key={`line ${index}`} height={1} backgroundColor={Colors.border} />
          ),
        )}
      </ScrollView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: Spacing.L },
  office: { paddingVertical: Spacing.M, color: Colors.grey_05 },
})
