import { useEffect, useReducer, useState } from 'react'
import { View } from 'react-native'
import { QrCode } from '@/design-system/layout/QrCode'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, FontFamily, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { buildConfig } from '@/foundation/config/buildConfig'
import { Trans } from '@/i18n/Trans'
import { hideBottomSheet, showActionStatus } from '@/overlays/hosts/calls'
import { useFooterSpace } from '@/overlays/sheets/useFooterSpace'
import { runAfterInteractions } from '@/platform/interactions'
import { WorkServices } from '../services/WorkServices'

export type QrCodeGenSheetProps = {
  /** The id of the task. */
  id: string
  valueQRCode: string
}

const LIFE_S = 120
const WIDTH = 275

/** Computed from the clock instead of counted, because timers stop while the phone sleeps. */
const secondsLeft = (since: number) => Math.max(0, LIFE_S - Math.floor((Date.now() - since) / 1000))

/** The QR code of a parcel. Renews it as long as the sheet is open. */
function useCode({ id, valueQRCode }: QrCodeGenSheetProps) {
  const [code, setCode] = useState({ value: valueQRCode, since: Date.now() })
  const [, tick] = useReducer((count: number) => count + 1, 0)
  const remaining = secondsLeft(code.since)
  const isOver = remaining === 0

  useEffect(() => {
    setCode({ value: valueQRCode, since: Date.now() })
    const timer = setInterval(tick, 1000)
    return () => clearInterval(timer)
  }, [valueQRCode])

  // Send one request at a time. The old code stays until the new one has arrived.
  useEffect(() => {
    if (!isOver) return undefined
    let isAwaited = true
    WorkServices.getValueQRCode({ taskID: id }).then(
      (value) => isAwaited && setCode({ value, since: Date.now() }),
      () => {
        if (!isAwaited) return
        hideBottomSheet()
        runAfterInteractions(() =>
          showActionStatus({ status: 'fail', description: translate('work.somethingWentWrong') }),
        )
      },
    )
    return () => {
      isAwaited = false
    }
  }, [isOver, id])

  return { value: code.value, remaining }
}

/** The QR code that the sender of a parcel shows at the post room. */
export function QrCodeGenSheet(props: QrCodeGenSheetProps) {
  const { primary } = useTheme()
  const { value, remaining } = useCode(props)
  return (
    <View style={useFooterSpace()}>
      <View style={styles.content}>
        <BaseText style={styles.description}>
          <Trans
            i18nKey="work.qrCodeDescription"
            values={{ appName: buildConfig.appName }}
            components={[<BaseText key="name" style={[styles.name, { color: primary }]} />]}
          />
        </BaseText>
        <QrCode value={value} size={WIDTH} accessibilityLabel={translate('work.qrCode')} />
        <BaseText style={styles.countdown}>
          <Trans
            i18nKey="work.qrCodeExpiredTitle"
            values={{ seconds: remaining }}
            components={[<BaseText key="seconds" style={styles.seconds} />]}
          />
        </BaseText>
      </View>
    </View>
  )
}

const text = { width: WIDTH, fontSize: FontSize.MS, lineHeight: 20, textAlign: 'center' } as const
const marked = { fontFamily: FontFamily.medium, fontSize: FontSize.MS, lineHeight: 20 }

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    marginTop: Spacing.S,
    marginHorizontal: Spacing.XL,
    paddingVertical: Spacing.S,
    borderRadius: Radius.SM,
  },
  description: { ...text, marginBottom: Spacing.XL, color: AppTheme.neutral_11 },
  name: marked,
  countdown: { ...text, marginTop: Spacing.XL, color: AppTheme.character_secondary_2 },
  seconds: { ...marked, color: AppTheme.red },
})
