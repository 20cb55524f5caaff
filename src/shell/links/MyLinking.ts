import type { LinkingOptions } from '@react-navigation/native'
import { Linking } from 'react-native'
import { navigationRef } from '@/foundation/navigation/navigationService'
import { setLinkOpener } from '@/foundation/navigation/openLink'
import { appStorage, getAuthKey } from '@/foundation/storage/appStorage'
import { closeOverlays } from '@/overlays/hosts/calls'
import { crashReporter } from '@/platform/crash'
import { device } from '@/platform/device'
import { openUrl } from '@/platform/open-url'
import { updates } from '@/platform/updates'
import { actionOfLink } from '@/shell/navigation/actionOfLink'
import { DeepLinkHelper } from './DeepLinkHelper'
import { followLink } from './followLink'
import * as addresses from './linkAddresses'
import type { LinkParams } from './webLinks'

type TriggerLink = (link: string) => void

const FOLLOWED_LINK = '@FOLLOWED_LINK'

const { CONFIG_ROUTES_DEEP_LINK, isAppAddress, toAppLink } = addresses

/**
 * The navigation container sets `onTriggerLink` when it subscribes to links. In a browser it never does, so
 * `followLink` opens them.
 */
const instance: { onTriggerLink?: TriggerLink } = {
  onTriggerLink: device.os === 'web' ? followLink : undefined,
}

async function runDeepLink(link: string) {
  if (!DeepLinkHelper.isValidDeepLink(link)) return false
  instance.onTriggerLink?.(link)
  return true
}

/** Ignores errors: links come from other people and other apps, and an invalid one should have no effect. */
async function quietly(work: () => Promise<unknown>) {
  try {
    await work()
  } catch {
    crashReporter.log('A link could not be opened') // without the URL, which may contain a secret
  }
}

/** Opens a link from outside the app. Pages of the portal that have no screen open in a browser. */
const receive = (url: string) =>
  quietly(async () => {
    if (await runDeepLink(toAppLink(url))) closeOverlays()
    else if (url.startsWith('https:')) await openUrl(url)
  })

/** Phones return the same initial URL after `restartScripts`, although it has been followed. */
const followed = appStorage.getString(FOLLOWED_LINK)
appStorage.removeItem(FOLLOWED_LINK)

async function getInitialLink() {
  const url = await Linking.getInitialURL()
  return url && url !== followed ? toAppLink(url) : undefined
}

async function getValidInitialLink() {
  const link = await getInitialLink()
  return link && DeepLinkHelper.isValidDeepLink(link) ? link : undefined
}

/** The last link that arrived before the sign-in. */
let early: string | undefined

let opened: { link: string; userId: string } | undefined

/**
 * The initial link stays the same until the app closes, also after a sign-out. On a shared phone it belongs to
 * the first user who signs in with it.
 */
function isForThisUser(link: string) {
  const userId = getAuthKey('@USERID')
  if (opened?.link !== link) opened = { link, userId }
  return opened.userId === userId
}

const convertLinkInAppToDeepLink = (link: string) =>
  device.platform === 'ios' && addresses.isDeepLink(link) ? link.replace('https', 'zuridor') : link

/** Restarts the scripts without following the initial link again. */
export async function restartScripts() {
  const url = await Linking.getInitialURL().catch(() => null)
  if (url) appStorage.saveString(FOLLOWED_LINK, url)
  updates.restart()
}

/** Opens app links on their screen, and other URLs outside the app. `linkTo` opens an app path by name. */
export const MyLinking = {
  instance,

  get linking(): LinkingOptions<Record<string, any>> {
    return {
      config: CONFIG_ROUTES_DEEP_LINK,
      getActionFromState: actionOfLink,
      prefixes: addresses.prefixLinks(),
      getInitialURL: getValidInitialLink,
      subscribe(listener) {
        instance.onTriggerLink = (link) => {
          // Without the tabs, the screen would open alone, and Back would have nowhere to go.
          if (navigationRef.current?.getRootState()?.routeNames.includes('bottomTab')) listener(link)
          else early = link
        }
        const subscription = Linking.addEventListener('url', ({ url }) => receive(url))
        return () => subscription.remove()
      },
    }
  },

  linkTo: (route: string, params?: LinkParams) => runDeepLink(addresses.appLink(route, params)),

  openLink: (url: string) =>
    quietly(async () => {
      if (!url) return
      const isOurs = isAppAddress(url)
      const hasRun = (isOurs || addresses.isAirBridgeLink(url)) && (await runDeepLink(toAppLink(url)))
      if (!hasRun && !isOurs) await openUrl(url)
    }),

  runDeepLink,
  getInitialLink,

  /** Opens the app's initial link again after the sign-in, because its route did not exist before. */
  triggerLinkOnLogged: () =>
    quietly(async () => {
      // In a browser the URL still contains the requested page, and the navigation container opens it.
      const link = device.os === 'web' ? undefined : await getInitialLink()
      const isNew = opened?.link !== link
      if (link && isForThisUser(link)) {
        if (DeepLinkHelper.isValidDeepLink(link)) await receive(convertLinkInAppToDeepLink(link))
        else if (isNew) await receive(link) // the browser keeps the page when the session expires
      }
      if (early) await receive(early)
      early = undefined
    }),

  formatLink: async (url: string) => addresses.formatLink(url),
  formatAirBridgeLink: async (url: string) => addresses.formatAirBridgeLink(url),
  isAirBridgeLink: addresses.isAirBridgeLink,
  isDeepLink: addresses.isDeepLink,
  isDeepLinkSupport: addresses.isDeepLinkSupport,
  isLinkInApp: async (url: string) => addresses.isAirBridgeLink(url) || addresses.isDeepLink(url),
  convertLinkInAppToDeepLink,
}

setLinkOpener(MyLinking.openLink, MyLinking.linkTo)
