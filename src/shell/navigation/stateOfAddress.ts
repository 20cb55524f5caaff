import { getStateFromPath } from '@react-navigation/native'

/**
 * The state for "/", which most starts open. Parsing the whole path table for it would slow down the start.
 */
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
