import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadingCustom } from '@/design-system/feedback/LoadingCustom'
import { BlankFile } from '@/design-system/icons/BlankFile'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import type { ProjectDocument, UploadingProjectDocument } from '@/features/assistant'
import { formatFileSize } from '@/foundation/helpers/figures'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { dayjs } from '@/i18n/dayjs'
import { useLanguage } from '@/i18n/useLanguage'
import { getFileIcon } from '@/overlays/attachments/form/getIconFile'

type DocumentRowProps = {
  document: ProjectDocument
  showDivider: boolean
  canDelete?: boolean
  onPressDelete?: (documentId: string) => void
}

/** A file of the project. */
export function DocumentRow({ document, showDivider, canDelete, onPressDelete }: DocumentRowProps) {
  const { id, name, size, createdAt, status } = document
  useLanguage()
  useMinuteOfReturn()
  const Icon = getFileIcon(name)
  const isBroken = /error|fail/i.test(status ?? '')
  const age = translate('copilot.project_document_added', { time: dayjs(createdAt).fromNow() })
  const parts = [formatFileSize(size), age, ...(isBroken ? [translate('copilot.upload_failed')] : [])]
  return (
    <Row
      icon={<Icon width={24} height={24} />}
      name={name}
      text={parts.join(' · ')}
      showDivider={showDivider}
    >
      <View style={[styles.dot, isBroken ? styles.broken : undefined]} />
      {canDelete ? (
        <Touchable
          hitSlop={15}
          accessibilityLabel={`${translate('general.delete')} ${name}`}
          onPress={() => onPressDelete?.(id)}
        >
          <CloseIcon width={14} height={14} color={Colors.grey_05} />
        </Touchable>
      ) : null}
    </Row>
  )
}

type UploadingDocumentRowProps = { upload: UploadingProjectDocument; showDivider: boolean }

/** A file that is being uploaded, has failed to upload, or is uploaded but missing from the loaded list. */
export function UploadingDocumentRow({ upload, showDivider }: UploadingDocumentRowProps) {
  const { primary } = useTheme()
  const { fileName, failed, isSaved, sizeBytes } = upload
  useLanguage()
  if (isSaved) {
    const Icon = getFileIcon(fileName)
    const size = sizeBytes ? formatFileSize(sizeBytes) : ''
    return (
      <Row icon={<Icon width={24} height={24} />} name={fileName} text={size} showDivider={showDivider} />
    )
  }
  return (
    <Row
      icon={failed ? <BlankFile width={24} height={24} /> : <LoadingCustom size={20} tintColor={primary} />}
      name={fileName}
      text={translate(failed ? 'copilot.upload_failed' : 'copilot.project_uploading')}
      textColor={failed ? Colors.error : undefined}
      showDivider={showDivider}
    />
  )
}

type RowProps = {
  icon: ReactNode
  name: string
  text: string
  textColor?: string
  showDivider: boolean
  children?: ReactNode
}

const Row = ({ icon, name, text, textColor = Colors.grey_05, showDivider, children }: RowProps) => (
  <View testID="project-file" style={[styles.row, showDivider && styles.divided]}>
    <View style={styles.icon}>{icon}</View>
    <View style={styles.texts}>
      <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
        {name}
      </BaseText>
      <BaseText textColor={textColor} numberOfLines={2}>
        {text}
      </BaseText>
    </View>
    {children}
  </View>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    minHeight: 60,
    marginHorizontal: Spacing.M,
  },
  divided: { borderBottomWidth: 1, borderBottomColor: AppTheme.neutral_4 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 32, height: 32 },
  texts: { flex: 1 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: AppTheme.green },
  broken: { backgroundColor: AppTheme.red_5 },
})
