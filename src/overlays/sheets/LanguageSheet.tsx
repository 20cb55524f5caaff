import { Fragment } from 'react'
import { Animated, ScrollView, View } from 'react-native'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { ChoiceTarget } from '@/design-system/inputs/ChoiceTarget'
import { BaseText } from '@/design-system/text/BaseText'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useLanguage } from '@/i18n/useLanguage'
import { runAfterInteractions } from '@/platform/interactions'
import type { MaxHeightAnimated } from '../hosts/ContainerHandler'
import { hideBottomSheet } from '../hosts/calls'
import { LanguageFlag } from './LanguageFlag'

export type LanguageSheetProps = {
  /** The selected language. */
  currentLanguage?: string
  /** The original language, from which the others are translated. */
  currentDefaultLanguage?: string
  defaultLanguageList?: AppLanguageCode[]
  /** Languages offered as translations. */
  ortherLanguageList?: AppLanguageCode[]
  /** Shows the title and the language names in `currentLanguage` instead of the app language. */
  isTranslateByCurrentLanguage?: boolean
  description?: string
  onChangeLang?: (code: AppLanguageCode) => void
  maxHeightAnimated?: MaxHeightAnimated
}

const nameOf = (code: AppLanguageCode, lng?: string) =>
  translate(`general.languages_${code}`, lng ? { lng } : undefined)

/** Picks the language in which a post, a document or an introduction is shown. */
export function LanguageSheet({
  currentLanguage = 'vi',
  currentDefaultLanguage = 'vi',
  defaultLanguageList = ['en', 'vi'],
  ortherLanguageList = ['zh_cn', 'th'],
  isTranslateByCurrentLanguage = false,
  description,
  onChangeLang,
  maxHeightAnimated,
}: LanguageSheetProps) {
  useLanguage()
  const { primary } = useTheme()
  const { bottom } = useCustomInset()
  const lng = isTranslateByCurrentLanguage ? currentLanguage : undefined

  const choose = (code: AppLanguageCode) => {
    hideBottomSheet()
    runAfterInteractions(() => onChangeLang?.(code))
  }
  const options = (codes: AppLanguageCode[]) =>
    codes.map((code, index) => (
      <Fragment key={code}>
        {index > 0 && <View style={styles.divider} />}
        <ChoiceTarget
          kind="radio"
          isOn={code === currentLanguage}
          style={styles.option}
          onPress={() => choose(code)}
        >
          <LanguageFlag lang={code} />
          <BaseText variant="subtitle1" style={styles.name}>
            {nameOf(code, lng)}
          </BaseText>
          {code === currentLanguage ? <CheckIcon color={primary} width={20} /> : null}
        </ChoiceTarget>
      </Fragment>
    ))

  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: maxHeightAnimated }}>
      <View style={styles.header}>
        <BaseText variant="h4" fontStyle="bold">
          {translate('orvex.post.languagues', lng ? { lng } : undefined)}
        </BaseText>
        {description ? (
          <BaseText variant="body1" textColor={Colors.grey_05} style={styles.description}>
            {description}
          </BaseText>
        ) : null}
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.body}
        contentContainerStyle={{ paddingBottom: bottom + Spacing.XS }}
        showsVerticalScrollIndicator={false}
      >
        {options(defaultLanguageList)}
        {ortherLanguageList.length > 0 ? (
          <>
            <View style={styles.from}>
              <TextHighlighter
                txKey="orvex.post.translationFromTo"
                tOption={{ context: currentDefaultLanguage }}
                boldWords={[nameOf(currentDefaultLanguage as AppLanguageCode)]}
              />
            </View>
            {options(ortherLanguageList)}
          </>
        ) : null}
      </ScrollView>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: Spacing.L,
    paddingBottom: Spacing.M,
    borderBottomWidth: 1,
    borderBottomColor: Colors.white_06,
  },
  description: { marginTop: Spacing.XXS },
  body: { flexGrow: 0, flexShrink: 1 },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, padding: Spacing.L },
  name: { flex: 1 },
  divider: { height: 1, marginHorizontal: Spacing.L, backgroundColor: Colors.white_06 },
  from: { paddingHorizontal: Spacing.L, paddingVertical: Spacing.M, backgroundColor: Colors.grey_13 },
})
