/*
 * Searches the list of skills and saves a user's own skills and introduction. Both routes work on
 * the same array in `backend.state`: saving can add skills to it, and later searches by anybody
 * find them. Users hold references to these shared skills, not copies.
 */
import { bodyOf, data, numberQuery, type Routes } from '../../backend'
import { fold } from '../../fold'
import { profileOf } from '../../routes/people'
import type { Lang } from '../../seed/languages'
import { nameOf, type ServerSkill } from '../../seed/skills'

interface Saved {
  skills: Pick<ServerSkill, 'type' | 'multiLanguageData'>[]
  introductions: { multiLanguageData: Partial<Record<Lang, { description: string }>> }
}

export const skillRoutes: Routes = (app, backend) => {
  app.post('/users/v2/skills/listSkillOfUser', async (c) => {
    const { searchText = '', flag = 'en' } = await bodyOf<{ searchText: string; flag: Lang }>(c)
    const wanted = fold(searchText)
    // The second name lets a skill match even if it has no text in the asked language.
    const found = backend.state.skills.filter(
      (skill) =>
        skill.type === c.req.query('type') &&
        fold(`${skill.multiLanguageData[flag]?.displayName ?? ''} ${nameOf(skill)}`).includes(wanted),
    )
    const size = numberQuery(c, 'size', 30)
    // Pages count from 1: page 2 with size 30 starts at index 30. Page 0 or less counts as page 1.
    const from = Math.max(0, numberQuery(c, 'page', 1) - 1) * size
    return data(c, { data: found.slice(from, from + size), totalElements: found.length })
  })

  // The app sends skills without ids. A known name means the existing skill, any other name a new one.
  app.post('/users/v2/skills/saveIntroductionAndSkills', async (c) => {
    const { skills = [], introductions } = await bodyOf<Saved>(c)
    const user = c.get('user')
    const all = backend.state.skills
    // New skills are pushed while the loop runs, so a name sent twice in one request is created
    // once and then found.
    const kept = skills.map((sent) => {
      const known = all.find((skill) => skill.type === sent.type && nameOf(skill) === nameOf(sent))
      if (known) return known
      // The id comes from the length of the list, 40 skills giving `skill-41`, so skills must
      // never be removed from it.
      const skill = {
        skillId: `skill-${all.length + 1}`,
        type: sent.type,
        multiLanguageData: sent.multiLanguageData,
      }
      all.push(skill)
      return skill
    })
    // Both lists are replaced as a whole: a skill that was not sent is dropped from the user, but
    // stays in the shared list.
    user.personalSkill = kept.filter((skill) => skill.type === 'PERSONAL')
    user.coreValue = kept.filter((skill) => skill.type === 'CORPORATE')
    user.introductionV2 = {
      ...user.introductionV2,
      multiLanguageData: introductions?.multiLanguageData ?? {},
    }
    return data(c, { data: profileOf(backend.state, user, user) })
  })
}
