import { observer } from 'mobx-react-lite'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { StyleSheet } from '@/design-system/theme/styles'
import type { SkillRecord, SkillType } from '../../model/UserModel'
import { useController } from './useController'

/** Core values are named in English when the language is simplified Chinese. */
const nameLanguage: Partial<Record<SkillType, (lang: string) => string>> = {
  PERSONAL: (lang) => lang,
  CORPORATE: (lang) => (lang === 'zh_cn' ? 'en' : lang),
}

export const ItemSkillComponent = observer(function ItemSkillComponent({
  skill,
  lang = 'en',
}: {
  skill: SkillRecord
  lang?: string
}) {
  const { state, onSelectSkill } = useController()
  const named = nameLanguage[skill.type]?.(lang)
  return (
    <RadioButton
      isMultiSelect
      title={named && skill.skillName[named]}
      selected={state.skillsSelected.has(skill.id)}
      containerStyle={styles.row}
      onPress={() => onSelectSkill(skill)}
    />
  )
})

const styles = StyleSheet.create({ row: { alignItems: 'center', paddingVertical: 18 } })
