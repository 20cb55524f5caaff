import { getStateFromPath } from '@react-navigation/native'

/** The first tab, which nearly every start opens: reading the whole path table for it would hold the start up. */
const home = () => ({
  routes: [
    {
      name: 'bottomTab',
      state: { routes: [{ name: 'home', state: { routes: [{ name: 'homeMainScreen', path: '' }] } }] },
    },
  ],
})

export const stateOfAddress: typeof getStateFromPath = (path, config) =>
  path === '/' ? home() : getStateFromPath(path, config)
