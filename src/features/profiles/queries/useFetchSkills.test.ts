import type { SkillPage } from '../services/SkillServices'
import { nextSkillPage } from './useFetchSkills'

const page = (size: number, totalElements: number) =>
  ({ data: Array(size).fill({}), totalElements }) as unknown as SkillPage

test.each([
  ['all skills are loaded', [page(30, 30)], undefined],
  ['one more is left', [page(30, 31)], 2],
  ['the last page failed', [page(30, 31), page(0, 0)], 2],
  ['the last skill is never returned', [page(30, 31), page(0, 31)], undefined],
  ['nothing was found', [page(0, 0)], undefined],
])('returns the number of the next page when %s', (_, pages, next) => {
  expect(nextSkillPage(pages.at(-1)!, pages)).toBe(next)
})
