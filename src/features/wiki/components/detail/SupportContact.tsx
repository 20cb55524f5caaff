import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useGetSupportService } from '@/features/contacts-support'
import { SupportContactsSection } from '@/features/contacts-support/components'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { blockStyles } from './blockStyles'

type Props = { supportContactId?: string | null; lang: string; onPressContact: () => void }

/** The support service for questions about a document. */
export function SupportContact({ supportContactId, lang, onPressContact }: Props) {
  const { data: contact } = useGetSupportService(supportContactId ?? '')
  if (!contact) return null
  return (
    <>
      <View style={blockStyles.band} />
      <SupportContactsSection
        contact={contact}
        lang={lang as AppLanguageCode}
        style={styles.block}
        onPress={onPressContact}
      />
    </>
  )
}

const styles = StyleSheet.create({ block: { padding: Spacing.L } })
