import { observer } from 'mobx-react-lite'
import { memo, useRef, useState } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { useRowState } from '@/design-system/lists/useRowState'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { FeedItem } from '../model/FeedItem'
import { useMutatePinFeed } from '../queries/useMutatePinFeed'
import { type CardState, createFeedHandlers, type ShownLanguage } from './createFeedHandlers'
import { FeedAttachmentContent } from './FeedAttachmentContent'
import { FeedExpireDate } from './FeedExpireDate'
import { FeedHeader } from './FeedHeader'
import { FeedMessageContent } from './FeedMessageContent'
import { feedStyles } from './feedStyles'
import { PostSupportContact } from './PostSupportContact'
import { headerOf } from './postHeader'
import { UserInteractionBox } from './reactions/UserInteractionBox'

type Language = FeedItem['defaultLang']

export type FeedProps = {
  data: FeedItem
  /** Whether the user may react and comment. By default this is allowed on every published post. */
  isConnected?: boolean
  enableGoback?: boolean
  /** Shows the group or wall in which the post was published. */
  isShowDestination?: boolean
  /** The post is in a list, where it has a header and a press on its text opens it. */
  isShowOnNewsFeed?: boolean
  isShowAttachment?: boolean
  /** The language shown first. */
  currentLang?: Language
  /** The language treated as the original. */
  defaultLang?: Language
  onLayout?: ViewProps['onLayout']
  isVisited?: boolean
  appLang?: string
  style?: StyleProp<ViewStyle>
}

const firstLanguage = ({ data, defaultLang, currentLang }: FeedProps): ShownLanguage => ({
  default: defaultLang && data.defaultLanguages.includes(defaultLang) ? defaultLang : data.defaultLang,
  current: currentLang ?? data.defaultLang,
})

function FeedView(props: FeedProps) {
  const { data, isConnected, isShowDestination, isShowOnNewsFeed = false, isShowAttachment = true } = props
  const { group, isPublic, supportContacts } = data
  const { selfUserId } = useStores().userStore
  const header = headerOf(data, selfUserId)
  const isOwner = data.author.userId === selfUserId
  const role = data.currentUserRole?.roleId
  const showViewCount = !data.isFromUserWall && (isOwner || role === 'ADMIN' || role === 'EXPERT')
  const [shown, setShown] = useRowState(data.id, firstLanguage(props))
  const { mutate: pinPost } = useMutatePinFeed()
  const card = useRef<CardState>(null) as React.RefObject<CardState>
  card.current = { data, shown, setShown, isOwner, pinPost }
  const [on] = useState(() => createFeedHandlers(card))

  const content = data.multilangContent[shown.default]
  const hasDate = isPublic ? data.expirationDate : data.startDate
  return (
    <View
      testID="post"
      style={[feedStyles.card, props.style]}
      onLayout={props.onLayout}
      renderToHardwareTextureAndroid
      shouldRasterizeIOS
    >
      {hasDate ? (
        <FeedExpireDate startDate={data.startDate} endDate={data.expirationDate} isPublished={isPublic} />
      ) : null}
      {isShowOnNewsFeed ? (
        <FeedHeader
          {...header}
          enableGoback={props.enableGoback}
          isShowDestination={isShowDestination && header.isShowDestination}
          lang={props.appLang}
          onGoback={on.onGoback}
          onPressAuthor={on.onPressAuthor}
          onPressGroup={on.onPressGroup}
          onPressOtherAction={on.onPressOtherAction}
        />
      ) : null}
      <FeedMessageContent
        feedId={data.id}
        multilangContent={data.multilangContent}
        defaultLang={shown.default}
        currentLang={shown.current}
        hashTags={content?.hashtags}
        mentionData={data.mention}
        isShowAttachment={isShowAttachment}
        isShowOnNewsFeed={isShowOnNewsFeed}
        onChangeLanguage={on.onChangeLanguage}
        onPressHashTag={on.onPressHashTag}
        onPressUserMentioned={on.onPressUserMentioned}
        onSeePostDetail={on.onSeePostDetail}
      />
      {isShowAttachment ? (
        <FeedAttachmentContent
          attachmentData={content?.attachment}
          feedVisited={props.isVisited}
          lang={shown.default}
          onPressEventDetail={on.onPressEventDetail}
          onPressImage={on.onPressImage}
        />
      ) : null}
      {supportContacts?.length ? (
        <PostSupportContact data={supportContacts[0]} numberOfLines={2} containerStyle={styles.contact} />
      ) : null}
      <View style={styles.interaction}>
        <UserInteractionBox
          postId={data.id}
          groupId={group.id}
          reactions={data.totalReaction}
          numberOfComment={data.totalComment}
          dynamicLink={data.dynamicLink}
          enableInteraction={isConnected ?? isPublic}
          enableTotalCommentPress={isShowOnNewsFeed}
          hasBorderBottom={!isShowOnNewsFeed}
          totalView={showViewCount ? data.totalView : undefined}
          onPressComment={on.onPressComment}
          onPressReactedUsers={on.onPressReactedUsers}
          onPressTotalComment={on.onPressTotalComment}
        />
      </View>
    </View>
  )
}

/** A post, in lists and at the top of its detail screen. */
export const Feed = memo(observer(FeedView), isEqual)

const styles = StyleSheet.create({
  contact: { marginHorizontal: Spacing.L, marginVertical: Spacing.XS },
  interaction: { marginTop: Spacing.XS },
})
