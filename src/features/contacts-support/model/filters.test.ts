import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { setRootStore } from '@/foundation/state/useStores'
import { ContactServices } from '../services/ContactServices'
import { initColleaguesState } from './initColleaguesState'
import { initDepartmentsState } from './initDepartmentsState'

const option = (id: string) => ({ id, displayName: id })
const profile = { domain: 'linh', divCode: 'TECH', departmentCode: 'PDD', office: 'Hanoi' }

beforeEach(() => setRootStore({ userStore: { profile } } as never))
afterEach(() => setRootStore(undefined))

describe('colleagues', () => {
  const shown = ({ state }: ReturnType<typeof initColleaguesState>) =>
    [state.currentBU, state.currentDept, state.currentOffice].map((chosen) => chosen?.id)

  test('are first those of the unit, department and office of the user, then of each selection', () => {
    const filter = initColleaguesState()
    filter.onFetchedDepartmentList([option('PDD')])
    filter.onFetchedBU([option('HQ'), option('TECH')])
    filter.onFetchedDepartmentList([option('ENG'), option('PDD')])
    expect(shown(filter)).toEqual(['TECH', 'PDD', 'Hanoi'])
    // Selecting the same business unit again changes nothing.
    filter.updateCurrentBU(option('TECH'))
    expect(shown(filter)).toEqual(['TECH', 'PDD', 'Hanoi'])
    filter.updateCurrentOffice(option('Singapore'))
    filter.updateCurrentDept(option('PDD'))
    expect(shown(filter)).toEqual(['TECH', 'PDD', 'Singapore'])
    filter.updateCurrentBU(option('HQ'))
    expect(shown(filter)).toEqual(['HQ', undefined, undefined])
    // `ALL_TAG` is selected if the user confirms before the departments have loaded.
    filter.updateCurrentDept(ALL_TAG)
    filter.onFetchedDepartmentList([option('FIN')])
    expect(shown(filter)).toEqual(['HQ', 'FIN', ALL_TAG.id])
  })

  test('follow a link, unless its department fails to load or the user has selected another', async () => {
    const found = { buCode: 'HQ', parentDepartmentName: 'Head Office', departmentName: 'Finance' }
    const lookUp = jest.spyOn(ContactServices, 'getDepartmentProfile')
    const filter = initColleaguesState()

    lookUp.mockResolvedValueOnce(undefined)
    await filter.onRouteParamsChange({ department: 'AUD' })
    expect(shown(filter)).toEqual([undefined, undefined, undefined])

    lookUp.mockResolvedValue(found as never)
    await filter.onRouteParamsChange({ department: 'FIN', office: 'Singapore' })
    expect(shown(filter)).toEqual(['HQ', 'FIN', 'Singapore'])

    const following = filter.onRouteParamsChange({ department: 'PPL' })
    expect(filter.state.isHandlingFromRoute).toBe(true)
    filter.updateCurrentDept(option('EXO'))
    await following
    expect(shown(filter)).toEqual(['HQ', 'EXO', ALL_TAG.id])
    expect(filter.state.isHandlingFromRoute).toBe(false)
  })
})

describe('a department', () => {
  test('is selected by its code or through a person', async () => {
    const { state, ...choose } = initDepartmentsState()
    choose.onRouteParamsChange()
    expect(state).toMatchObject({ deptCode: undefined, currentUserDomain: 'linh' })
    choose.onRouteParamsChange({ data: 'ENG' })
    expect(state).toMatchObject({ deptCode: 'ENG', currentUserDomain: undefined })
    choose.onRouteParamsChange({ domain: 'mai' })
    // The user has confirmed the filter without selecting a department.
    choose.onChangeDepartment(ALL_TAG)
    expect(state).toMatchObject({ deptCode: undefined, currentUserDomain: 'mai' })
    await choose.onChangeBu(option('TECH'))
    expect(state).toMatchObject({ deptCode: 'PDD', currentUserDomain: 'linh' })
    // Loading the list of business units again keeps the user's choice.
    await choose.onChangeBu(option('HQ'))
    choose.updateBUData(option('TECH'))
    expect(state.currentBU?.id).toBe('HQ')
    // The unit follows the department that is shown, but not the previous one while the next is loading.
    choose.followDepartment(option('TECH'))
    expect(state.currentBU?.id).toBe('HQ')
    choose.onRouteParamsChange({ data: 'OPS' })
    choose.followDepartment(option('OPS'))
    expect(state.currentBU?.id).toBe('OPS')
  })

  test('is the first of the last selected unit, even if responses arrive out of order', async () => {
    const { state, onChangeBu } = initDepartmentsState()
    const wait: Record<string, number> = { HQ: 20, OPS: 1 }
    jest.spyOn(ContactServices, 'getDepartmentListByBU').mockImplementation(async (code) => {
      await new Promise((resolve) => setTimeout(resolve, wait[code]))
      return [option(`first of ${code}`)] as never
    })
    await Promise.all([onChangeBu(option('HQ')), onChangeBu(option('OPS'))])
    expect(state).toMatchObject({ currentBU: { id: 'OPS' }, deptCode: 'first of OPS' })
  })
})
