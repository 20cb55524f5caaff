import { act, renderHook } from '@testing-library/react-native'
import type { Colleague } from '@/features/contacts-support'
import { SearchServices } from '@/features/search'
import { showSnackBar } from '@/overlays/hosts/calls'
import type { ArtifactShare, ArtifactShareBody } from '../model/records'
import { ArtifactServices } from '../services/ArtifactServices'
import { useArtifactSharing } from './useArtifactSharing'

jest.mock('@/overlays/hosts/calls', () => ({ showSnackBar: jest.fn() }))

const people = ['mai.tran', 'khoa.le'].map((domain) => ({ domain, displayName: domain }) as Colleague)
const shared: ArtifactShare = { shareId: 's1', link: '/artifacts/s1', visibility: 'SPECIFIC', version: null }

/** Mocks the back end's responses and records the request bodies in `sent`. */
function open(shareStatus: ArtifactShare) {
  const sent: Omit<ArtifactShareBody, 'path'>[] = []
  let isRefused = false
  jest
    .spyOn(SearchServices, 'suggestColleagues')
    .mockImplementation(async (text) => people.filter(({ domain }) => domain === text))
  jest
    .spyOn(ArtifactServices, 'shareArtifactFile')
    .mockImplementation(async (_, { path: _path, ...body }) => {
      sent.push(body)
      const wasRefused = isRefused
      isRefused = false
      if (wasRefused) throw new Error('Refused')
      return { ...shared, visibility: body.visibility, version: body.version }
    })
  const { result } = renderHook(() =>
    useArtifactSharing({ conversationId: 'c', path: 'a.jsx', title: '', shareStatus }),
  )
  const refuseNext = () => {
    isRefused = true
  }
  return { result, sent, refuseNext }
}

test('sends the people with access only after they were changed in the sheet', async () => {
  const { result, sent } = open(shared)
  await act(async () => result.current.chooseVersion(3))
  await act(async () => result.current.applyPeople(people))
  await act(async () => result.current.chooseVersion(3))
  await act(async () => result.current.chooseVisibility('ORG'))
  await act(async () => result.current.chooseVisibility('SPECIFIC'))
  expect(sent).toEqual([
    { visibility: 'SPECIFIC', version: 3 },
    { visibility: 'SPECIFIC', version: 3, grantees: ['mai.tran', 'khoa.le'] },
    { visibility: 'ORG', version: 3, grantees: [] },
  ])
})

test('a failed change is reverted and can be tried again', async () => {
  const { result, sent, refuseNext } = open({ ...shared, grantees: ['mai.tran'] })
  expect(result.current.people).toMatchObject([{ domain: 'mai.tran' }]) // before the display name has loaded
  await act(async () => undefined)
  refuseNext()
  await act(async () => result.current.chooseVisibility('ORG'))
  expect(result.current).toMatchObject({
    visibility: 'SPECIFIC',
    people: [{ domain: 'mai.tran' }],
    isChanging: false,
  })
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.somethingWentWrong' })
  await act(async () => result.current.chooseVisibility('ORG'))
  expect(result.current).toMatchObject({ visibility: 'ORG', people: [] })
  expect(sent).toHaveLength(2)
})

test('quick changes are sent one after another, and the last one applies', async () => {
  const { result, sent, refuseNext } = open({ ...shared, visibility: 'ORG' })
  refuseNext()
  await act(async () => {
    result.current.chooseVersion(2)
    result.current.applyPeople(people)
  })
  expect(sent.map(({ visibility, version }) => [visibility, version])).toEqual([
    ['ORG', 2],
    ['SPECIFIC', null],
  ])
  expect(result.current).toMatchObject({ visibility: 'SPECIFIC', people })

  act(() => result.current.chooseVersion(3))
  act(() => result.current.chooseVersion(null)) // changed back while the first request is pending
  await act(async () => undefined)
  expect(sent.slice(2).map(({ version }) => version)).toEqual([3, null])
})
