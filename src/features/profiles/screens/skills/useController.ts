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
    /** Hands the whole choice to the caller, in the order in which it was made. */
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

/** The state of one picker; a picker of the other type starts anew. */
export function useInitSelectSkillState() {
  const params = useSkillParams()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other parameters count only at the start
  return useMemo(() => createController(params), [params.type])
}

export const useController = () => useLocalStateContext<SelectSkillsController>()
