import { observer } from 'mobx-react-lite'
import { ActivityIndicator, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { navigate, push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { SeeTranslation } from '../../components/SeeTranslation'
import { SkillsSection } from '../../components/SkillsSection'
import { useUserDetailController } from './useUserDetailController'

const TEXT_WIDTH = deviceWidth - 2 * Spacing.L

const Introduction = observer(function Introduction() {
  const controller = useUserDetailController()
  const { introduction, isGuest, isTranslating, isSeeFullIntroduction } = controller
  return (
    <View style={styles.introduction}>
      <View style={styles.title}>
        <BaseText
          variant="subtitle1"
          fontStyle="medium"
          multilangKey="profile.introduction.experience"
          style={styles.titleText}
        />
        {isGuest ? null : (
          <Button.Icon
            icon="EditOutline"
            accessibilityLabel={translate('profile.introduction.editIntroduction')}
            onPress={() => navigate('introduction')}
          />
        )}
      </View>
      {isGuest || isTranslating ? <SeeTranslation onPress={controller.onSeeTranslation} /> : null}
      {introduction ? (
        <TextFormatRenderer
          text={introduction}
          isFullDetail={isSeeFullIntroduction}
          contentWidth={TEXT_WIDTH}
          onSeemore={controller.seeMoreIntroduction}
          onPressUserMentioned={(domain) => push('userDetail', { domain })}
        />
      ) : isTranslating ? (
        <ActivityIndicator size={15} color={Colors.grey_05} style={styles.busy} />
      ) : (
        <BaseText
          variant="subtitle2"
          textColor={Colors.grey_05}
          multilangKey="profile.introduction.messageDefault"
        />
      )}
    </View>
  )
})

/** The person's introduction, skills and core values. */
export const IntroductionUserDetail = observer(function IntroductionUserDetail({
  isShowSkeleton,
}: {
  isShowSkeleton: boolean
}) {
  useLanguage()
  const controller = useUserDetailController()
  const { profile, isGuest, isTranslating, hasIntroduction, introduction, currentLang } = controller
  const { skillByLang, coreValuesByLang, onSeeTranslation } = controller
  if (!profile) return isShowSkeleton ? <Skeleton.InfoSection /> : null
  if (!hasIntroduction && isGuest && !isTranslating) return null

  // Only the first section shows the link to translations.
  const needsLink = isGuest && !introduction
  const common = { language: currentLang, isShowRightIcon: false, onSeeTranslate: onSeeTranslation }
  return (
    <View style={styles.block}>
      {introduction || isTranslating || !isGuest ? <Introduction /> : null}
      {skillByLang.length > 0 ? (
        <SkillsSection
          {...common}
          title={translate('profile.introduction.skills')}
          skills={skillByLang}
          isShowSeeTranslate={needsLink}
        />
      ) : null}
      {coreValuesByLang.length > 0 ? (
        <SkillsSection
          {...common}
          title={translate('profile.introduction.coreValue')}
          skills={coreValuesByLang}
          isShowSeeTranslate={needsLink && skillByLang.length === 0}
        />
      ) : null}
    </View>
  )
})

const styles = StyleSheet.create({
  block: { gap: Spacing.L, padding: Spacing.L, backgroundColor: Colors.white_01 },
  introduction: { gap: Spacing.XS },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.XS },
  titleText: { flexShrink: 1 },
  busy: { alignSelf: 'flex-start' },
})
