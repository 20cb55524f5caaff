import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CloseOutlinedIcon } from '@/design-system/icons/CloseOutlinedIcon'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { FeedSupportContact } from '../model/FeedItem'

export type PostSupportContactProps = {
  data: FeedSupportContact
  disable?: boolean
  removable?: boolean
  containerStyle?: StyleProp<ViewStyle>
  onRemove?: () => void
  /** The maximum number of lines for a service's description. */
  numberOfLines?: number
}

/** The description of a service in `language`, or else in the first language that has one. */
const descriptionOf = ({ multiLanguageData }: FeedSupportContact, language: AppLanguageCode) =>
  [language, ...LANGUAGE_LIST_WITH_PRIORITY]
    .map((code) => multiLanguageData[code]?.description)
    .find((description) => description)

function open({ type, domain, supportContactId }: FeedSupportContact) {
  if (type === 'user') navigate('userDetail', { domain })
  else navigate('supportContactDetail', { contactId: supportContactId })
}

/** The person or service that answers questions about a post. */
export const PostSupportContact = memo(function PostSupportContact(props: PostSupportContactProps) {
  const { data, disable = false, removable = false, numberOfLines } = props
  const language = useLanguage() as AppLanguageCode
  const entry = data.multiLanguageData[language]
  if (!entry) return null
  const details = data.type === 'user' ? [data.title, data.department] : [descriptionOf(data, language)]
  return (
    <View style={[styles.card, props.containerStyle]}>
      <Touchable
        disabled={disable}
        testID="support-contact"
        style={styles.content}
        onPress={() => open(data)}
      >
        <BaseText
          variant="body1"
          fontStyle="medium"
          multilangKey="orvex.post.ifYouHaveAnyQuestionsPleaseContact"
        />
        <View style={styles.row}>
          <UserAvatar source={{ uri: data.avatar }} />
          <View style={styles.texts}>
            <BaseText variant="body1" fontStyle="medium" numberOfLines={1}>
              {entry.name}
            </BaseText>
            {details.filter(Boolean).map((detail, index) => (
              <BaseText
                key={index}
                textColor={Colors.placeholder}
                numberOfLines={data.type === 'user' ? 1 : numberOfLines}
              >
                {detail}
              </BaseText>
            ))}
          </View>
        </View>
      </Touchable>
      {removable ? (
        <Touchable
          hitSlop={10}
          accessibilityLabel={translate('general.remove')}
          style={styles.remove}
          onPress={props.onRemove}
        >
          <CloseOutlinedIcon width={10} color={Colors.white_01} />
        </Touchable>
      ) : null}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.L,
    borderWidth: 0.5,
    borderColor: Colors.border,
    borderRadius: Radius.S,
  },
  content: { gap: Spacing.XS, padding: Spacing.M },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  texts: { flex: 1 },
  remove: {
    position: 'absolute',
    top: -10,
    right: -10,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.white_01,
    backgroundColor: Colors.grey_11,
  },
})
