import {
  type RouteProp,
  useFocusEffect,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Modal, Pressable, ScrollView, View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { translate } from '@/design-system/text/translate'
import { inBrowser, StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { navigate } from '@/foundation/navigation/navigationService'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { useStores } from '@/foundation/state/useStores'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { device } from '@/platform/device'
import { FileAttachmentList } from '../../components/FileAttachmentList'
import { firstName } from '../../components/PostStatusBox'
import { PostSupportContact } from '../../components/PostSupportContact'
import { CommentInput, type CommentInputHandle } from '../../mentions/CommentInput'
import { CreateFeedMentionList } from '../components/CreateFeedMentionList'
import { CreateFeedParseLinks } from '../components/CreateFeedParseLinks'
import { CreateFeedPostButton } from '../components/CreateFeedPostButton'
import { EditMediaAttachment } from '../components/EditMediaAttachment'
import { ExpirationDate } from '../components/ExpirationDate'
import {
  AREA_RADIUS,
  type AttachOption,
  FeedAttachArea,
  HEIGHT_AREA_KEYBOARD_SHOWN,
} from '../components/FeedAttachArea'
import { FeedAuthor } from '../components/FeedAuthor'
import { FeedMediaAttachmentView } from '../components/FeedMediaAttachmentView'
import { createComposer, useController } from '../model/createComposer'
import { useChoices } from '../model/useChoices'

const MOST_LETTERS = 800
/** The actions of the back button and gesture. Posting also steps back. */
const STEPS_BACK = ['GO_BACK', 'POP']

const PickedDocuments = observer(function PickedDocuments() {
  const { storageDocCompute } = useStores().uploadAttachmentStore
  const { removeDocAttachment } = useController()
  return (
    <FileAttachmentList
      data={storageDocCompute}
      containerStyle={styles.panel}
      onRemoveFile={removeDocAttachment}
    />
  )
})

const CreateFeedSupportContact = observer(function CreateFeedSupportContact() {
  const { state, setCurrentContact } = useController()
  return state.currentContact ? (
    <PostSupportContact
      disable
      removable
      data={state.currentContact}
      numberOfLines={2}
      containerStyle={styles.panel}
      onRemove={() => setCurrentContact()}
    />
  ) : null
})

/** The composer for a new post. */
const CreateFeedScreen = observer(function CreateFeedScreen() {
  useLanguage()
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'createFeed'>, 'createFeed'>>()
  const { group, enableSelectDestination } = params ?? {}
  const { displayName } = useStores().userStore
  const controller = useController()
  const input = useRef<CommentInputHandle>(null)
  const [unsent] = useState(() => controller.resume(group?.id))
  const [areaHeight, setAreaHeight] = useState(0)
  const [isEditing, setIsEditing] = useState(false)

  useLayoutEffect(() => {
    const post = () => {
      // Another page may just be opening: going back would close that one, not the composer.
      if (!navigation.isFocused()) return
      controller.onCreateFeed(input.current?.getAllHashtag() ?? [], input.current?.getAllMentionedUser())
    }
    navigation.setOptions({
      headerRight: () => <CreateFeedPostButton state={controller.state} onPress={post} />,
    })
  }, [navigation, controller])

  useEffect(() => {
    // A restored post already has a destination.
    if (group && !unsent) controller.setDestination(group)
  }, [group, controller, unsent])
  useEffect(() => {
    const field = input.current
    const closeTray = controller.holdTray(unsent)
    let isLeft = false
    const unsubscribe = navigation.addListener('beforeRemove', ({ data }) => {
      isLeft = STEPS_BACK.includes(data.action.type)
    })
    return () => {
      unsubscribe()
      // A notification or the end of the session has closed the composer.
      if (!isLeft) controller.keepContent(field?.getAllMentionedUser())
      closeTray()
    }
  }, [controller, unsent, navigation])
  useFocusEffect(controller.openTray)
  useChoices(controller)
  useBackHandler(() => {
    if (isEditing) setIsEditing(false)
    return !isEditing
  }, [isEditing])

  const bottomSpace = Math.max(areaHeight - AREA_RADIUS, 0)
  const gotoFeedSetting = () => {
    const { expiration, groupMail } = controller.state
    const { notifyViaMembers: hasNotifyMembers, ...schedule } = expiration
    navigate('feedOptionSetting', { ...schedule, hasNotifyMembers, groupMail })
  }
  const openOption: Record<AttachOption, () => void> = {
    Camera: controller.setCameraAttachment,
    Storage: controller.setStorageMediaAttachment,
    File: controller.setStorageFileAttachment,
    Contact: () =>
      navigate('selectContact', {
        enableSelectDestination,
        selectedGroupId: controller.state.destination.data.id,
      }),
    Options: gotoFeedSetting,
  }

  return (
    <ScreenRootView>
      {/* In a browser, the URL may have turned this parameter into a string. */}
      <FeedAuthor canChoose={String(enableSelectDestination) === 'true'} />
      <ExpirationDate onPress={gotoFeedSetting} />
      {/* Ends at the attachment panel, so that the panel never covers the line being written. */}
      <KeyboardPadding
        excludeBottomInset={Math.max(bottomSpace - HEIGHT_AREA_KEYBOARD_SHOWN, 0)}
        style={styles.fill}
      >
        <ScrollView
          scrollsToTop={scrollsToTop}
          bounces={false}
          keyboardDismissMode="none"
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={[styles.scroller, { marginBottom: bottomSpace }]}
          contentContainerStyle={styles.content}
          onContentSizeChange={controller.onContentSizeChange}
        >
          <View style={styles.input}>
            <CommentInput
              ref={input}
              autoFocus
              maxLength={MOST_LETTERS}
              placeholder={translate('orvex.post.whatIsOnYourMind', { name: firstName(displayName) })}
              defaultValue={unsent?.state.inputText.formatted}
              defaultMentioned={unsent?.mentioned}
              onChangeText={controller.setInputText}
              onContentHeight={controller.onInputSizeChange}
              onGetMentionUsers={controller.setMentionUsers}
            />
          </View>
          <CreateFeedMentionList
            onChoose={(person) => input.current?.selectMentionUser({ [person.userId]: person })}
          />
          <FeedMediaAttachmentView onPressEdit={() => waitForKeyboardHidden(() => setIsEditing(true))} />
          <CreateFeedParseLinks />
          <PickedDocuments />
          <CreateFeedSupportContact />
          {/* A single line is a small target, so a press on the free space also focuses the text field. */}
          <Pressable
            accessible={false}
            tabIndex={-1}
            style={styles.free}
            onPress={() => input.current?.focus()}
          />
        </ScrollView>
      </KeyboardPadding>
      <FeedAttachArea onChooseOption={(option) => openOption[option]()} onHeightChange={setAreaHeight} />
      <Modal
        visible={isEditing && isFocused}
        animationType="slide"
        presentationStyle="formSheet"
        onRequestClose={() => setIsEditing(false)}
      >
        <EditMediaAttachment
          mediaList={controller.state.storageMedia}
          onClose={(media) => {
            setIsEditing(false)
            if (media) controller.setStorageMedia(media)
          }}
        />
      </Modal>
    </ScreenRootView>
  )
})

export default withLocalState(createComposer, CreateFeedScreen)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scroller: inBrowser({ scrollPaddingBottom: AREA_RADIUS + Spacing.XS }),
  free: { flexGrow: 1, ...inBrowser({ cursor: 'text' }) },
  content: { paddingBottom: AREA_RADIUS + Spacing.L, flexGrow: device.platform === 'android' ? 1 : 0 },
  input: { marginHorizontal: Spacing.L },
  panel: { marginTop: Spacing.L },
})
