import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { SystemActionSheet } from '@/platform/action-sheet/types'
import type { ActionSheetConfig } from '../hosts/types'

type Choices = { sheet: SystemActionSheet; choose: (index: number) => void }

const text = (key?: TextKey, options?: object, ready?: string) =>
  key ? translate(key, options as Record<string, unknown>) : ready

/** Converts a configuration for the system's action sheet. `choose` runs the chosen option's callback. */
export function systemActionSheet(config: ActionSheetConfig): Choices {
  if (config.actions) {
    const { actions } = config
    return {
      sheet: {
        options: [...actions.map(({ label = '' }) => label), translate('general.cancel')],
        cancelButtonIndex: actions.length,
        cancelButtonTintColor: Colors.error,
      },
      choose: (index) => actions[index]?.onPress?.(),
    }
  }
  const confirm = text(config.txLabelConfirm, undefined, config.labelConfirm) ?? ''
  const cancel = text(config.txLabelCancel, undefined, config.labelCancel) ?? translate('general.cancel')
  return {
    sheet: {
      title: text(config.txTitle, config.tOptionTitle, config.title),
      message: text(config.txMessage, config.tOptionMessage, config.message),
      options: config.hideCancelBtn ? [confirm] : [confirm, cancel],
      destructiveButtonIndex: 0,
      cancelButtonIndex: config.hideCancelBtn ? undefined : 1,
    },
    choose: (index) => [config.onConfirm, config.onCancel][index]?.(),
  }
}
