import { type RouteProp, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Fading } from '@/design-system/feedback/Fading'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AnnouncementIcon } from '@/design-system/icons/AnnouncementIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { VisibleIcon } from '@/design-system/icons/VisibleIcon'
import { CheckBox } from '@/design-system/inputs/CheckBox'
import { FormDateTimePicker } from '@/design-system/inputs/FormDateTimePicker'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { hexColorWithOpacity } from '@/foundation/helpers/figures'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { showSnackBar } from '@/overlays/hosts/calls'
import { calcMinEnd, createBounds, endAfterStart, toApiDateTime, toField } from '../model/schedule'
import { useGiveBack } from '../model/useGiveBack'

type Form = {
  hasNotifyMembers: boolean
  startEnabled: boolean
  endEnabled: boolean
  startDate: string
  endDate: string
}

const sayRefused = (message: string) => showSnackBar({ message })

const Consequence = ({ Icon, text }: { Icon: IconComponent; text: TextKey }) => (
  <View style={styles.consequence}>
    <Icon width={20} color={Colors.grey_05} />
    <BaseText variant="body1" multilangKey={text} style={styles.fill} />
  </View>
)

/** Sets when a post appears and expires, and whether the members of the group receive an e-mail. */
export default function FeedOptionSettingScreen() {
  useLanguage()
  const { primary } = useTheme()
  const { bottom } = useCustomInset()
  const { params = {} as RouteParams['feedOptionSetting'] } =
    useRoute<RouteProp<Pick<RouteParams, 'feedOptionSetting'>, 'feedOptionSetting'>>()
  const [bounds] = useState(() => createBounds(dayjs()))
  const giveBack = useGiveBack('selectExpireFeed')
  const { watch, setValue, handleSubmit } = useForm<Form>({
    defaultValues: {
      hasNotifyMembers: params.hasNotifyMembers ?? false,
      startEnabled: params.startEnabled ?? true,
      endEnabled: params.endEnabled ?? false,
      startDate: params.startDate ? toField(params.startDate) : bounds.defaultStart,
      endDate: params.endDate ? toField(params.endDate) : bounds.defaultEnd,
    },
  })
  const { hasNotifyMembers, startEnabled, endEnabled, startDate, endDate } = watch()
  const minEnd = toField(calcMinEnd(startDate, dayjs(bounds.opened)))

  const changeStart = (picked: string) => {
    const start = toField(picked)
    setValue('startDate', start)
    setValue('endDate', endAfterStart(start, endDate, dayjs()))
  }
  const submit = handleSubmit((form) =>
    giveBack({
      hasNotifyMembers: form.hasNotifyMembers,
      startEnabled: form.startEnabled,
      endEnabled: form.endEnabled,
      ...(form.startEnabled && { startDate: toApiDateTime(form.startDate) }),
      ...(form.endEnabled && { endDate: toApiDateTime(form.endDate) }),
    }),
  )
  return (
    <ScreenRootView>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + 50 + Spacing.XXL }]}>
        {params.groupMail ? (
          <View style={styles.mail}>
            <View style={styles.fill}>
              <BaseText
                variant="subtitle2"
                fontStyle="medium"
                multilangKey="orvex.optionSettingScreen.form.notifyMember.label"
              />
              <BaseText
                textColor={Colors.grey_05}
                multilangKey="orvex.optionSettingScreen.form.notifyMember.desc"
                multilangOptions={{ groupMail: params.groupMail }}
              />
            </View>
            <CheckBox
              isSelected={hasNotifyMembers}
              accessibilityLabel={translate('orvex.optionSettingScreen.form.notifyMember.label')}
              onPress={() => setValue('hasNotifyMembers', !hasNotifyMembers)}
            />
          </View>
        ) : null}
        <FormDateTimePicker
          labelDate={translate('orvex.optionSettingScreen.setStartTime')}
          enabled={startEnabled}
          value={startDate}
          minDate={bounds.firstDay}
          maxDate={bounds.lastDay}
          minDateTimeISO={bounds.defaultStart}
          minInvalidMessage={translate('general.invalidStartDate')}
          onEnabledChange={(isOn) => setValue('startEnabled', isOn)}
          onInvalidPick={sayRefused}
          onChange={changeStart}
        />
        <FormDateTimePicker
          labelDate={translate('orvex.optionSettingScreen.setEndTime')}
          enabled={endEnabled}
          value={endDate}
          minDate={bounds.firstDay}
          minDateTimeISO={minEnd}
          minInvalidMessage={translate('general.invalidEndDate')}
          onEnabledChange={(isOn) => setValue('endEnabled', isOn)}
          onInvalidPick={sayRefused}
          onChange={(picked) => setValue('endDate', toField(picked))}
        />
        <Fading isShown={startEnabled} delay={100} style={styles.suggestions}>
          <BaseText
            textColor={Colors.placeholder}
            multilangKey="orvex.optionSettingScreen.form.startDate.suggestDate"
          />
          <View style={styles.chips}>
            {bounds.suggestions.map(({ label, count, date }) => {
              const isActive = dayjs(date).isSame(startDate, 'day')
              return (
                <Button
                  key={label}
                  outline
                  wrapContent
                  multilangLabel={label}
                  multiLangOptions={{ count }}
                  outlineColor={isActive ? primary : Colors.placeholder}
                  style={isActive && styles.active}
                  onPress={() => changeStart(isActive ? bounds.defaultStart : date)}
                />
              )
            })}
          </View>
        </Fading>
        <View style={styles.card}>
          <BaseText
            variant="subtitle2"
            fontStyle="medium"
            multilangKey="orvex.optionSettingScreen.form.cardInfo.label"
          />
          <Consequence Icon={VisibleIcon} text="orvex.optionSettingScreen.form.cardInfo.visible" />
          <Consequence Icon={AnnouncementIcon} text="orvex.optionSettingScreen.form.cardInfo.note" />
        </View>
      </ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <Button multilangLabel="orvex.optionSettingScreen.form.submit" onPress={() => void submit()} />
      </View>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  page: { gap: Spacing.XXL, padding: Spacing.L },
  fill: { flex: 1 },
  mail: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingBottom: Spacing.L,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.grey_10,
  },
  suggestions: { gap: Spacing.XS },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.XS },
  active: { backgroundColor: hexColorWithOpacity(Colors.primary, 0.1) },
  card: {
    gap: Spacing.S,
    padding: Spacing.L,
    borderWidth: 1,
    borderRadius: Radius.S,
    borderColor: Colors.grey_10,
  },
  consequence: { flexDirection: 'row', gap: Spacing.XS },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingTop: Spacing.XS,
    paddingHorizontal: Spacing.L,
    // Hides the content that scrolls behind the button.
    backgroundColor: Colors.white_01,
  },
})
