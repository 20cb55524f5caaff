import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useGetSupportService } from '@/features/contacts-support'
import { SupportContactsSection } from '@/features/contacts-support/components'
import { buildConfig } from '@/foundation/config/buildConfig'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { useLanguage } from '@/i18n/useLanguage'

/** The IT support contacts for questions about an asset. */
export function SupportContactForm() {
  const lang = useLanguage() as AppLanguageCode
  const { data: contact } = useGetSupportService(buildConfig.itSupportServiceId)
  return contact ? <SupportContactsSection contact={contact} lang={lang} style={styles.block} /> : null
}

const styles = StyleSheet.create({
  block: { padding: Spacing.L, backgroundColor: Colors.background },
})
