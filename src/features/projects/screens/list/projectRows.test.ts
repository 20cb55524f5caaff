import { allProjectRows } from './projectRows'

const [plan, cake, guide] = ['Plan', 'Cake plan', 'Cẩm nang'].map((name) => ({ id: name, name }))

test.each([
  ['pinned ones first, once', { search: '' }, [cake, guide], [plan, cake], [cake, guide, plan]],
  ['found in any letter case', { search: 'PLAN' }, [cake, guide], [plan, cake], [cake, plan]],
  ['found by the server alone', { search: 'cam' }, [guide], [guide], [guide]],
  ['still the rows of the last search', { search: 'cam', isLoading: true }, [guide], [plan, guide], [plan]],
])('%s', (_, state, pinned, projects, expected) => {
  const held = { isLoading: false, ...state, pinnedProjects: pinned as any, projects: projects as any }
  expect(allProjectRows(held)).toEqual(expected)
})
