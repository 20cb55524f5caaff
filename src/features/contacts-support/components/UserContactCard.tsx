import type { ImageSource } from 'expo-image'
import { memo } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { Icon } from '@/design-system/icons/Icon'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { NameText } from '@/design-system/text/NameText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { NativeHelper } from '@/i18n/helpers/NativeHelper'
import { keyOrText } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { showActionSheet } from '@/overlays/hosts/calls'
import { HorizontalContactBar, type ReachableContact } from './HorizontalContactBar'

export type UserContactCardProps = {
  title?: string
  desc?: string | null
  /** A translation key, or a text shown as it is. */
  subDesc?: string | null
  header?: string
  headerVisible?: boolean
  avatar?: string | null
  /** Shown when there is no avatar. */
  defaultAvatar?: ImageSource | number | string
  avatarSize?: number
  showPhoneCall?: boolean
  phoneNumber?: string | null
  onSelect?: () => void
  containerStyle?: StyleProp<ViewStyle>
  hasBorderBottom?: boolean
  /** Short vertical lines that connect the card to the cards above and below. */
  hasTopLineConnect?: boolean
  hasBottomLineConnect?: boolean
  /** Whether the card shows the signed-in user. */
  isOwner?: boolean
  isSelected?: boolean
  /** The contact that the buttons below a selected card use. */
  contactData?: ReachableContact
}

/** Asks before calling. Confirm and cancel are swapped, so that the sheet's last button makes the call. */
const offerCall = (phoneNumber: string) =>
  showActionSheet({
    message: phoneNumber,
    txLabelConfirm: 'general.cancel',
    txLabelCancel: 'general.call',
    onCancel: () => void NativeHelper.phoneCall({ phoneNumber }),
  })

/** A card for a person, a service or a department, with an optional call button. */
export const UserContactCard = memo(function UserContactCard(props: UserContactCardProps) {
  const { desc, subDesc, header, phoneNumber, onSelect, isOwner, isSelected, contactData } = props
  useLanguage()
  const canCall = props.showPhoneCall && phoneNumber && NativeHelper.isPhoneNumber(phoneNumber)
  return (
    <>
      {props.hasTopLineConnect ? <View style={styles.connector} /> : null}
      <View style={[styles.card, props.hasBorderBottom && styles.border, props.containerStyle]}>
        <View style={styles.row}>
          <Touchable
            style={styles.identity}
            disabled={!onSelect}
            accessibilityRole={onSelect ? 'button' : 'none'}
            onPress={onSelect}
          >
            <UserAvatar
              source={{ uri: props.avatar }}
              localDefaultImage={props.defaultAvatar}
              size={props.avatarSize}
            />
            <View style={styles.texts}>
              {props.headerVisible && header ? (
                <NameText textColor={Colors.grey_05}>{header}</NameText>
              ) : null}
              <NameText variant="subtitle2" fontStyle="medium">
                {isOwner ? 'You' : props.title}
              </NameText>
              {desc ? (
                <BaseText textColor={Colors.grey_05} numberOfLines={1}>
                  {desc}
                </BaseText>
              ) : null}
              {subDesc ? (
                <BaseText textColor={Colors.grey_05} numberOfLines={1} multilangKey={keyOrText(subDesc)} />
              ) : null}
            </View>
          </Touchable>
          {canCall ? (
            <Button.Icon
              icon="PhoneRound"
              iconSize={36}
              accessibilityLabel={translate('general.call')}
              onPress={() => offerCall(phoneNumber)}
            />
          ) : null}
          {isOwner && isSelected ? <Icon name="UserRound" width={36} height={36} /> : null}
        </View>
        {isSelected && !isOwner && contactData ? <HorizontalContactBar contact={contactData} /> : null}
      </View>
      {props.hasBottomLineConnect ? <View style={styles.connector} /> : null}
    </>
  )
})

const styles = StyleSheet.create({
  connector: { width: 0.5, height: 12, alignSelf: 'center', backgroundColor: Colors.grey_05 },
  card: { paddingVertical: Spacing.XS },
  border: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  identity: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.M },
  texts: { flex: 1 },
})
