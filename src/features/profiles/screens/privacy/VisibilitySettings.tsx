import { observer } from 'mobx-react-lite'
import { Fragment, useCallback, useEffect, useRef, useState } from 'react'
import { AppState, ScrollView, View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { Switch } from '@/design-system/inputs/Switch'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import type { UserSetting } from '../../model/UserModel'
import { Divider } from './Divider'

const skeleton = (
  <Skeleton.List amount={4} template={<Skeleton.Overview />} containerStyle={{ padding: Spacing.L }} />
)

type Display = UserSetting['birthday']

type Subject = {
  display: 'birthday' | 'fullYear'
  notification: 'isNotifyBirthday' | 'isNotifyFullYear'
  txDisplay: TextKey
  txNotification: TextKey
  options: Display[]
  /** How many of the options have a divider below. */
  lines: number
}

const birthday: Subject = {
  display: 'birthday',
  notification: 'isNotifyBirthday',
  txDisplay: 'profile.settings.displayBirthdayTitle',
  txNotification: 'profile.settings.notificationBirthdayTitle',
  options: ['DO_NOT_SHOW', 'DAY_MONTH_YEAR', 'DAY_MONTH'],
  lines: 2,
}

const workAnniversary: Subject = {
  display: 'fullYear',
  notification: 'isNotifyFullYear',
  txDisplay: 'profile.settings.displayWorkAnniversaryTitle',
  txNotification: 'profile.settings.notificationWorkAnniversaryTitle',
  options: ['DO_NOT_SHOW', 'DAY_YEAR', 'ONBOARD_DATE'],
  lines: 1,
}

/**
 * The settings chosen on this screen. They are saved on unmount and when the app leaves the foreground: it may
 * be closed then. Only those that were changed here are sent: the others may have been changed on another
 * device.
 */
function useChoice({ display, notification }: Subject) {
  const { userStore } = useStores()
  const { setting } = userStore
  const [chosen, setChosen] = useState<Partial<UserSetting>>({})
  // Unchanged settings follow the store, which a pending earlier save may still update.
  const shown = { [display]: setting[display], [notification]: setting[notification], ...chosen }

  // The choices already sent. The store gets them only once the server has saved them.
  const sent = useRef<Partial<UserSetting>>({})
  const save = useRef(() => {})
  save.current = () => {
    const isChanged = ([field, value]: [string, unknown]) =>
      value !== (sent.current[field as keyof UserSetting] ?? setting[field as keyof UserSetting])
    const changes: Partial<UserSetting> = Object.fromEntries(Object.entries(chosen).filter(isChanged))
    if (!Object.keys(changes).length) return
    sent.current = { ...sent.current, ...changes }
    void userStore.postUserSetting(changes).then((isSaved) => {
      if (!isSaved) sent.current = {}
    })
  }
  useEffect(() => {
    const leaving = AppState.addEventListener('change', (state) => {
      // In its list of open apps, where people close an app, an iPhone reports "inactive".
      if (state !== 'active') save.current()
    })
    return () => {
      leaving.remove()
      save.current()
    }
  }, [])

  return {
    shownDisplay: shown[display] as Display,
    isNotifying: shown[notification] as boolean,
    choose: (value: Display) => setChosen({ ...chosen, [display]: value }),
    toggle: () => setChosen({ ...chosen, [notification]: !shown[notification] }),
  }
}

/** Fetches the settings again. Until they are known, no option may show as selected. */
function useKnownSettings() {
  const { userStore } = useStores()
  const [isLoading, setIsLoading] = useState(true)
  const load = useCallback(async () => {
    setIsLoading(true)
    await userStore.queueSettingsRequest(userStore.loadSetting)
    setIsLoading(false)
  }, [userStore])
  useEffect(() => void load(), [load])
  return { isKnown: userStore.isSettingKnown, isLoading, load }
}

const VisibilitySettings = observer(function VisibilitySettings({ subject }: { subject: Subject }) {
  useLanguage()
  const { shownDisplay, isNotifying, choose, toggle } = useChoice(subject)
  const { isKnown, isLoading, load } = useKnownSettings()
  const notificationLabel = translate(subject.txNotification)
  if (!isKnown) return isLoading ? skeleton : <LoadFailure style={{ padding: Spacing.L }} onRetry={load} />
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={styles.section}>
        <BaseText
          variant="subtitle1"
          fontStyle="medium"
          multilangKey={subject.txDisplay}
          style={styles.title}
        />
        {subject.options.map((option, index) => (
          <Fragment key={option}>
            <RadioButton
              title={translate('profile.settings.display', { context: option })}
              selected={shownDisplay === option}
              containerStyle={styles.row}
              onPress={() => choose(option)}
            />
            {index < subject.lines ? <Divider /> : null}
          </Fragment>
        ))}
      </View>
      <View style={styles.section}>
        <BaseText
          variant="subtitle1"
          fontStyle="medium"
          multilangKey="notification.title"
          style={styles.title}
        />
        <View style={styles.row}>
          <BaseText variant="subtitle2" style={styles.label}>
            {notificationLabel}
          </BaseText>
          <Switch isActive={isNotifying} accessibilityLabel={notificationLabel} onChange={toggle} />
        </View>
      </View>
    </ScrollView>
  )
})

export const BirthdaySettings = () => <VisibilitySettings subject={birthday} />
export const WorkAnniversarySettings = () => <VisibilitySettings subject={workAnniversary} />

const styles = StyleSheet.create({
  page: { gap: Spacing.XS },
  section: { paddingVertical: Spacing.XS, backgroundColor: Colors.white_01 },
  title: { paddingHorizontal: 16, paddingVertical: Spacing.XS },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.L,
    paddingHorizontal: 16,
    paddingVertical: Spacing.MS,
  },
  label: { flex: 1 },
})
