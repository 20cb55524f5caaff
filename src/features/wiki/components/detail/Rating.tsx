import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { Keyboard, View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { DislikeOutlineIcon } from '@/design-system/icons/DislikeOutlineIcon'
import { LikeOutlineIcon } from '@/design-system/icons/LikeOutlineIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { useTranslateIn } from '@/design-system/text/useTranslateIn'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { hideBottomSheet, showBottomSheet } from '@/overlays/hosts/calls'
import type { DocumentDetail, WikiReaction } from '../../model/DocumentDetail'
import { useDocumentDetailController } from '../../model/documentDetailState'
import { blockStyles } from './blockStyles'

const THUMBS = [
  { type: 'like', Icon: LikeOutlineIcon, name: 'wiki.document.useful' },
  { type: 'dislike', Icon: DislikeOutlineIcon, name: 'wiki.document.notUseful' },
] as const

/** Asks whether the document was useful. The user can rate it once per visit. */
export const Rating = observer(function Rating({ interactions }: Pick<DocumentDetail, 'interactions'>) {
  const { state, onRateDocument } = useDocumentDetailController()
  const { primary } = useTheme()
  const { lang, reacted, reaction, isRating } = state
  const translateShown = useTranslateIn(lang)
  /** The last note for each reaction. Prefills the note sheet when the user retries a failed rating. */
  const written = useRef<Partial<Record<WikiReaction, string>>>({})

  const ask = (reactType: WikiReaction) => {
    const onSubmit = (note: string) => {
      written.current[reactType] = note
      hideBottomSheet()
      Keyboard.dismiss()
      waitForKeyboardHidden(() => void onRateDocument({ note, reactType }))
    }
    showBottomSheet('wikiSubmitNote', {
      props: { reactionType: reactType, onSubmit, initNote: written.current[reactType] },
      options: { enableGestureHandler: false },
    })
  }
  return (
    <>
      <View style={blockStyles.band} />
      <View style={styles.row}>
        <BaseText variant="body1" fontStyle="semi-bold" style={styles.question}>
          {translateShown(
            reaction ? 'wiki.document.youHaveRatedThisArticle' : 'wiki.document.isThisDocumentUsefulForYou',
          )}
        </BaseText>
        {THUMBS.filter(({ type }) => !reacted || reaction === type).map(({ type, Icon, name }) => (
          <Touchable
            key={type}
            testID={`document-${type}`}
            accessibilityLabel={`${translate(name)}: ${interactions[type]}`}
            hitSlop={8}
            // `onRateDocument` ignores a rating while another is being sent, and its note would be lost.
            disabled={reacted || isRating}
            style={styles.thumb}
            onPress={() => ask(type)}
          >
            <Icon width={20} height={20} color={reacted ? primary : Colors.grey_05} />
            <BaseText variant="body1" textColor={Colors.grey_05}>
              {String(interactions[type])}
            </BaseText>
          </Touchable>
        ))}
      </View>
    </>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
  },
  question: { flex: 1 },
  thumb: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS, marginLeft: Spacing.XXS },
})
