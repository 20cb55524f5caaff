import { StackRouter } from '@react-navigation/native'
import { navigationRef } from './navigationService'
import { pageOf } from './pageOf'
import { stepBack } from './stepBack'

const options = {
  routeNames: ['bottomTab', 'form', 'galleryMedia', 'chat'],
  routeParamList: {},
  routeGetIdList: {},
}

function open(...names: string[]) {
  const router = StackRouter({})
  const routes = names.map((name) => ({ name, key: name }))
  let state = router.getRehydratedState({ routes, index: routes.length - 1 }, options)
  navigationRef.current = {
    isReady: () => true,
    addListener: () => () => {},
    getRootState: () => state,
    dispatch: (action: Parameters<typeof router.getStateForAction>[1]) => {
      state = router.getStateForAction(state, action, options) as typeof state
    },
  } as any
  return () => state.routes.map(({ name }) => name).join()
}

test('pageOf closes only its own page, and uncover closes only pages with the given names', () => {
  const form = pageOf('form')
  const shown = open('bottomTab', 'form', 'galleryMedia')
  expect(form.isInFront()).toBe(false)
  form.uncover(['galleryMedia'])
  expect([shown(), form.isInFront()]).toEqual(['bottomTab,form', true])

  const others = open('bottomTab', 'form', 'galleryMedia', 'chat')
  form.uncover(['galleryMedia'])
  expect(others()).toBe('bottomTab,form,galleryMedia,chat')
  form.close()
  form.close()
  expect(others()).toBe('bottomTab,galleryMedia,chat')
})

test('stepBack ignores the second tap of a double tap', () => {
  const leave = jest.fn()
  const now = jest.spyOn(performance, 'now')
  for (const time of [5000, 5200, 5400]) {
    now.mockReturnValue(time)
    stepBack(leave)
  }
  expect(leave).toHaveBeenCalledTimes(2)
})
