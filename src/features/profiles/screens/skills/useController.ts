import { type RouteProp, useRoute } from '@react-navigation/native'
import { observable, runInAction, toJS } from 'mobx'
import { useMemo } from 'react'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { pageInFront } from '@/foundation/navigation/pageOf'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { runAfterInteractions } from '@/platform/interactions'
import type { SkillRecord, SkillType } from '../../model/UserModel'

export type SelectSkillsParams = {
  /** What the caller has chosen so far. */
  skills?: SkillRecord[]
  type: SkillType
  /** The app language in which the caller edits. */
  lang: string
}

export const useSkillParams = () =>
  useRoute<RouteProp<{ selectSkills: SelectSkillsParams }, 'selectSkills'>>().params

function createController({ type, skills = [] }: SelectSkillsParams) {
  const state = observable(
    { keyword: '', type, skillsSelected: observable.map<string, SkillRecord>({}, { deep: false }) },
    { skillsSelected: false },
  )
  let isDone = false

  const updateListSkillSelected = (list: SkillRecord[]) =>
    runInAction(() => {
      for (const skill of list) state.skillsSelected.set(skill.id, skill)
    })
  updateListSkillSelected(skills)

  return {
    state,
    updateListSkillSelected,
    changeKeyWord: (text = '') =>
      runInAction(() => {
        state.keyword = text
      }),
    onSelectSkill: (skill: SkillRecord) =>
      runInAction(() => {
        if (!state.skillsSelected.delete(skill.id)) state.skillsSelected.set(skill.id, skill)
      }),
    /** Sends all selected skills to the caller, in the order of selection. */
    onDone() {
      if (isDone) return
      isDone = true
      const chosen = [...state.skillsSelected.values()].map((skill) => toJS(skill))
      MyEventEmitter.emit('selectSkills', { skills: chosen, type: state.type })
      runAfterInteractions(pageInFront().close)
    },
  }
}

export type SelectSkillsController = ReturnType<typeof createController>

/** The picker's state. A change of `type` resets it. */
export function useInitSelectSkillState() {
  const params = useSkillParams()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other parameters are only initial values
  return useMemo(() => createController(params), [params.type])
}

export const useController = () => useLocalStateContext<SelectSkillsController>()
