import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { useFieldInSight } from '@/overlays/sheets/useFieldInSight'
import { ExperienceInput } from './ExperienceInput'
import { SkillsEditor } from './SkillsEditor'
import { SubmitButton } from './SubmitButton'
import { TextCounter } from './TextCounter'
import { useEditor } from './useEditor'

/** Edits the introduction, skills and core values of the user's own profile. */
const IntroductionScreen = observer(function IntroductionScreen() {
  useLanguage()
  const { introductionStore: store } = useStores()
  useEditor(store)
  useEventEmitter('selectSkills', ({ skills, type }) => store.updateSkills(skills, type))
  const scroll = useRef<ScrollView>(null)
  const fieldInSight = useFieldInSight(scroll)

  return (
    <View testID={TestIDs.introduction.screen} style={styles.screen}>
      <ScrollView
        {...fieldInSight}
        scrollsToTop={scrollsToTop}
        ref={scroll}
        style={styles.body}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {/* Ignores touches during a save, which would not include further changes. */}
        <View style={[styles.parts, store.isSubmitting && styles.resting]}>
          <View>
            <View style={styles.title}>
              <BaseText
                variant="subtitle1"
                fontStyle="medium"
                multilangKey="profile.introduction.experience"
                style={styles.titleText}
              />
              <TextCounter />
            </View>
            <BaseText
              textColor={Colors.grey_05}
              multilangKey="profile.introduction.placeholderExp"
              style={styles.hint}
            />
            <ExperienceInput />
          </View>
          <SkillsEditor
            type="PERSONAL"
            title={translate('profile.introduction.skills')}
            description={translate('profile.introduction.placeholderSkill')}
            txAdd="profile.introduction.addSkills"
            skills={store.skills}
            onRemove={store.removeSkill}
          />
          <SkillsEditor
            type="CORPORATE"
            title={translate('profile.introduction.coreValue')}
            description={translate('profile.introduction.placeholderCoreValue')}
            txAdd="profile.introduction.addCoreValue"
            skills={store.coreValues}
            onRemove={store.removeCoreValue}
          />
        </View>
      </ScrollView>
      <SubmitButton />
    </View>
  )
})

export default IntroductionScreen

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  body: { flex: 1 },
  content: { paddingHorizontal: Spacing.L, paddingTop: Spacing.L, paddingBottom: 50 },
  parts: { gap: Spacing.XXL },
  resting: { pointerEvents: 'none' },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.XS },
  titleText: { flexShrink: 1 },
  hint: { marginTop: Spacing.XXS, marginBottom: Spacing.M },
})
