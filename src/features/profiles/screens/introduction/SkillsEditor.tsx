import { observer } from 'mobx-react-lite'
import { getSnapshot, type Instance } from 'mobx-state-tree'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { MovingView } from '@/design-system/layout/MovingView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { SkillsSection } from '../../components/SkillsSection'
import type { IntroductionStore } from '../../model/IntroductionStore'
import type { SkillRecord, SkillType } from '../../model/UserModel'

type Props = {
  type: SkillType
  title: string
  description: string
  txAdd: TextKey
  skills: Instance<typeof IntroductionStore>['skills']
  onRemove: (skill: SkillRecord) => void
}

const Plus = () => <PlusIcon color={Colors.grey_12} width={FontSize.L} height={FontSize.L} />

/** The chosen skills or core values, with a button to add more. */
export const SkillsEditor = observer(function SkillsEditor({
  type,
  txAdd,
  skills,
  onRemove,
  ...texts
}: Props) {
  const { lang } = useStores().introductionStore
  const add = () => navigate('selectSkills', { skills: getSnapshot(skills), type, lang })
  return (
    <View style={skills.length > 0 && styles.apart}>
      <SkillsSection {...texts} skills={skills} language={lang} onPressRightIcon={onRemove} />
      <MovingView>
        <Button
          outline
          wrapContent
          outlineColor={Colors.grey_10}
          labelStyle={styles.label}
          multilangLabel={txAdd}
          Leading={Plus}
          style={styles.add}
          onPress={add}
        />
      </MovingView>
    </View>
  )
})

const styles = StyleSheet.create({
  apart: { gap: Spacing.M },
  add: { minHeight: 32, borderRadius: Radius.XS, paddingHorizontal: Spacing.M },
  label: { color: Colors.grey_12 },
})
