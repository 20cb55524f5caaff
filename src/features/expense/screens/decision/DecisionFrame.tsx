import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, Spacing, variantStyle } from '@/design-system/theme/tokens'
import { FileAttachment } from '@/overlays/attachments/form/FileAttachment'
import { FormAttachButton } from '@/overlays/attachments/form/FormAttachButton'
import { FormPage } from '../../components/FormPage'
import type { TransactionAction } from '../../model/records'
import { TransactionError } from '../detail/TransactionError'
import type { DecisionForm } from './useDecision'

const COLORS = { approve: AppTheme.green, reject: AppTheme.red, delegate: AppTheme.yellow_7 }

type Props = { action: TransactionAction; decision: DecisionForm; disabled?: boolean; children: ReactNode }

/**
 * The layout of the approve, reject and delegate forms: the question, the form's own fields, and attachments.
 */
export const DecisionFrame = observer(function DecisionFrame(props: Props) {
  const { action, decision, disabled, children } = props
  const { detail, tray, submit, isDeciding } = decision
  return (
    <View style={styles.screen}>
      {detail?.transactionInfo ? (
        <FormPage
          label={`general.${action}`}
          // Somebody else may have decided in the meantime. Then there is no current step.
          disabled={disabled || !detail.transactionInfo.flow_actions.currentStepID}
          isSending={isDeciding}
          onSubmit={submit}
          contentStyle={styles.content}
        >
          <TextHighlighter
            txKey={`expense.areYouSureDoAction_${action}`}
            boldWords={[translate(`general.labelDoAction_${action}`)]}
            style={styles.title}
            highlightStyle={{ color: COLORS[action], fontFamily: FontFamily.semiBold }}
          />
          {children}
          <FormAttachButton style={styles.attach} />
          {tray.allAttachmentFormatted.map(({ id, fileName, size, source }) => (
            <FileAttachment
              key={`${source} ${id}`}
              removeAble
              fileName={fileName}
              size={size}
              onPressRemove={() => tray.removeAttachment(id, source)}
            />
          ))}
        </FormPage>
      ) : detail ? (
        <TransactionError load={detail.infoLoad} testID="expense:decision" />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppTheme.conditional_background_2 },
  content: { gap: Spacing.L, padding: Spacing.L },
  title: variantStyle.subtitle1,
  attach: { alignSelf: 'flex-start' },
})
