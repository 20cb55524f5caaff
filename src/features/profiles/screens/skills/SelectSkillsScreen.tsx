import { useNavigation } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useCallback, useLayoutEffect, useMemo } from 'react'
import { View } from 'react-native'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { HeaderRight } from '@/design-system/headers/HeaderRight'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { TextInput } from '@/design-system/inputs/TextInput'
import { FlatList } from '@/design-system/lists/FlatList'
import { listOf } from '@/design-system/lists/listOf'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { withLocalState } from '@/foundation/state/withLocalState'
import { useLanguage } from '@/i18n/useLanguage'
import type { SkillRecord } from '../../model/UserModel'
import { useFetchSkills } from '../../queries/useFetchSkills'
import { SkillHelper } from '../../services/SkillHelper'
import { ItemSkillComponent } from './ItemSkillComponent'
import { RisingView } from './RisingView'
import {
  type SelectSkillsController,
  useController,
  useInitSelectSkillState,
  useSkillParams,
} from './useController'

const SkillSke = () => (
  <View style={styles.skeleton}>
    <Skeleton width={160} height={14} />
    <Skeleton width={20} height={20} />
  </View>
)

const DoneAction = observer(function DoneAction({ state, onDone }: SelectSkillsController) {
  useLanguage()
  const isDisableTextAction = state.skillsSelected.size === 0
  return (
    <View style={styles.done}>
      <HeaderRight
        textAction={{ label: translate('general.done'), onPressTextAction: onDone, isDisableTextAction }}
      />
    </View>
  )
})

const skeleton = <Skeleton.List amount={10} separatorSize="none" hasItemBorder template={<SkillSke />} />

/** Chooses skills or core values for the introduction editor. */
const SelectSkillsScreen = observer(function SelectSkillsScreen() {
  useLanguage()
  const navigation = useNavigation()
  const { skills, type, lang } = useSkillParams()
  const controller = useController()
  const { bottom } = useCustomInset()
  const query = useFetchSkills(type, lang, controller.state.keyword)
  const { dataSkill, isFailed, refresh } = query

  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <DoneAction {...controller} /> }),
    [navigation, controller],
  )

  // New skills that are not saved yet are missing from the server's results.
  const rows = useMemo(() => {
    const added = (skills ?? []).filter(SkillHelper.isTempSkill)
    const found = dataSkill.data.filter(({ id }) => !added.some((skill) => skill.id === id))
    return [...added, ...found]
  }, [skills, dataSkill])
  const renderItem = useCallback(
    ({ item, index }: RowInfo<SkillRecord>) => (
      <RisingView>
        {index > 0 ? <View style={styles.line} /> : null}
        <ItemSkillComponent skill={item} lang={lang} />
      </RisingView>
    ),
    [lang],
  )
  return (
    <ScreenRootView>
      <View style={styles.search}>
        <TextInput
          autoCapitalize="none"
          autoCorrect={false}
          backgroundColor={Colors.grey_07}
          borderRadius={30}
          borderWidth={0}
          prefix={<SearchIcon width={20} height={20} stroke={Colors.grey_05} />}
          placeholder={translate('profile.skills.inputPlaceholderSearch', { context: type })}
          debounceDuration={400}
          onChangeText={controller.changeKeyWord}
          onClearText={controller.changeKeyWord}
        />
      </View>
      <FlatList
        {...listOf({ ...query, rows })}
        // If the request failed, shows the unsaved skills with the error below them.
        {...(isFailed &&
          !query.data &&
          rows.length > 0 && { ListFooterComponent: <LoadFailure onRetry={refresh} /> })}
        renderItem={renderItem}
        separatorSize="none"
        listEndIndicatorVisible={false}
        onRefresh={undefined}
        ListSkeletonComponent={skeleton}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: Spacing.L, paddingBottom: bottom }}
      />
    </ScreenRootView>
  )
})

export default withLocalState(useInitSelectSkillState, SelectSkillsScreen, { valueType: 'hook' })

const styles = StyleSheet.create({
  done: { marginRight: Spacing.S },
  search: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L, backgroundColor: Colors.white_01 },
  skeleton: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 18,
  },
  line: { height: 0.5, backgroundColor: Colors.grey_10 },
})
