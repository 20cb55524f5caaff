import { allProjectRows } from './projectRows'

const [plan, cake, guide] = ['Plan', 'Cake plan', 'Cẩm nang'].map((name) => ({ id: name, name }))

test.each([
  [
    'lists pinned projects first and only once',
    { search: '' },
    [cake, guide],
    [plan, cake],
    [cake, guide, plan],
  ],
  ['finds pinned projects in any letter case', { search: 'PLAN' }, [cake, guide], [plan, cake], [cake, plan]],
  ['keeps a pinned project that only the server has found', { search: 'cam' }, [guide], [guide], [guide]],
  [
    'hides pinned projects that do not match while a new search is loading',
    { search: 'cam', isLoading: true },
    [guide],
    [plan, guide],
    [plan],
  ],
])('%s', (_, state, pinned, projects, expected) => {
  const held = { isLoading: false, ...state, pinnedProjects: pinned as any, projects: projects as any }
  expect(allProjectRows(held)).toEqual(expected)
})
