import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CopyIconRecipient } from '@/design-system/icons/CopyIconRecipient'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'
import { capitalizeFirstLetter, formatName } from '@/foundation/helpers/plainText'
import { copyText } from '@/overlays/hosts/copyText'
import type { RecipientInfo } from '../../services/parcels'
import { StatusBadge } from './StatusBadge'

type ItemRecipientProps = {
  recipient: RecipientInfo
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
  /** False for a parcel that has no number and no status yet. */
  isSent?: boolean
  /** Buttons at the end of the last line. */
  actions?: ReactNode
}

/** The recipient and the status of a parcel. */
export function ItemRecipient({
  recipient,
  backgroundColor = 'rgba(67, 67, 67, 0.04)',
  style,
  isSent = true,
  actions,
}: ItemRecipientProps) {
  const { codeBill, name, tel, address, note, parcelType, statusFromAF } = recipient
  return (
    <View testID="work-recipient" style={[styles.box, { backgroundColor }, style]}>
      {isSent ? (
        <View style={[styles.band, styles.row]}>
          <BaseText variant="subtitle2" fontStyle="semi-bold" numberOfLines={1} style={styles.code}>
            {translate('work.trackingId')}
            {codeBill}
          </BaseText>
          {codeBill ? (
            <Touchable
              hitSlop={12}
              accessibilityLabel={translate('general.copy')}
              onPress={() => void copyText(codeBill)}
            >
              <CopyIconRecipient width={16} />
            </Touchable>
          ) : null}
          <View style={styles.status}>
            <StatusBadge status={statusFromAF} />
          </View>
        </View>
      ) : null}
      <View style={styles.band}>
        <BaseText variant="subtitle2" style={styles.contact}>
          {formatName(name ?? '')}
          <BaseText variant="subtitle2" style={styles.bullet}>{` ${Symbols.bullet} `}</BaseText>
          {tel}
        </BaseText>
        {address ? (
          <BaseText variant="subtitle2" style={styles.address}>
            {address}
          </BaseText>
        ) : null}
        {note ? <BaseText style={styles.note}>{note}</BaseText> : null}
      </View>
      <View style={[styles.band, styles.row, styles.last]}>
        <BaseText variant="subtitle2" style={styles.address}>
          {`${translate('work.parcelType')}:`}
        </BaseText>
        <BaseText
          multilangKey="work.parcelType"
          multilangOptions={{ context: capitalizeFirstLetter(parcelType ?? '') }}
          style={styles.chip}
        />
        {actions ? <View style={styles.actions}>{actions}</View> : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: Radius.S, paddingHorizontal: Spacing.M },
  band: {
    gap: Spacing.XXXS,
    paddingVertical: Spacing.S,
    borderBottomWidth: 0.5,
    borderBottomColor: AppTheme.neutral_5,
  },
  last: { borderBottomWidth: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  code: { flexShrink: 1, color: AppTheme.neutral_11 },
  status: { flexGrow: 1, alignItems: 'flex-end' },
  contact: { color: AppTheme.neutral_11 },
  bullet: { color: AppTheme.neutral_5 },
  address: { color: AppTheme.neutral_7 },
  note: { color: AppTheme.neutral_11 },
  actions: { flexDirection: 'row', gap: Spacing.L, marginLeft: 'auto' },
  chip: {
    paddingHorizontal: Spacing.XS,
    paddingVertical: Spacing.XXXS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.XS,
    color: AppTheme.neutral_11,
  },
})
