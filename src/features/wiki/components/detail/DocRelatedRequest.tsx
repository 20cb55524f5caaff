import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FormNote } from '@/design-system/icons/FormNote'
import { NoteBook } from '@/design-system/icons/NoteBook'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { openLink } from '@/foundation/navigation/openLink'
import type { RelatedRequest } from '../../model/DocumentDetail'

type OverviewProps = { label: string; onPress: () => void }

export const RequestOverview = ({ label, onPress }: OverviewProps) => (
  <Touchable style={styles.request} onPress={onPress}>
    <FormNote width={24} height={24} />
    <BaseText variant="body1" fontStyle="semi-bold" numberOfLines={2} style={styles.label}>
      {label}
    </BaseText>
  </Touchable>
)

/** The request forms related to a document. */
export const DocRelatedRequest = ({
  relatedRequest,
  lang,
}: {
  relatedRequest: RelatedRequest[]
  lang: string
}) => (
  <View style={styles.block}>
    <View style={styles.title}>
      <NoteBook width={20} height={20} />
      <BaseText variant="subtitle1" fontStyle="medium" multilangKey="copilot.submitRequest" />
    </View>
    {relatedRequest.map(({ id, name, url }) => (
      <RequestOverview
        key={id}
        label={name[lang as AppLanguageCode] ?? ''}
        onPress={() => void openLink(url)}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  block: { gap: Spacing.XS, padding: Spacing.L, backgroundColor: Colors.white_04 },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  request: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    minWidth: 200,
    padding: Spacing.M,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_1,
  },
  label: { flex: 1 },
})
