import { Linking } from 'react-native'
import { saveAuthKey } from '@/foundation/storage/appStorage'
import { MyLinking } from './MyLinking'

jest.mock('@/platform/device', () => {
  const { device } = jest.requireActual('@/platform/device')
  return {
    device: new Proxy(device, {
      get: (all, name) => (name === 'os' || name === 'platform' ? 'android' : all[name]),
    }),
  }
})

test("the next person on the phone does not get the former person's link", async () => {
  const opened: string[] = []
  MyLinking.instance.onTriggerLink = (link) => opened.push(link)
  Object.assign(Linking, {
    getInitialURL: async () => 'zuridor://zuridor/ai-agents/project-join?token=secret',
  })
  saveAuthKey('@USERID', 'anna')
  await MyLinking.triggerLinkOnLogged() // signed in after the tap on the invitation
  await MyLinking.triggerLinkOnLogged() // her session had expired: the link opens again
  expect(opened).toHaveLength(2)
  saveAuthKey('@USERID', 'ben')
  await MyLinking.triggerLinkOnLogged() // Anna has signed out, Ben signs in
  expect(opened).toHaveLength(2)
})
