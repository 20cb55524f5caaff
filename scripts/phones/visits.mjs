import { BACKEND } from './requests.mjs'
import { FIRST_SCREENS } from './screens.mjs'

const DOCUMENT = `${BACKEND}/media/documents/travel-guide.pdf`

async function signIn(app) {
  await app.shows('Sign in')
  app.press('btn-login')
  await app.shows('Home')
  await app.rest()
}

/** Each runs in an app of its own, on both systems. */
export const VISITS = {
  'signs in and opens a screen of each area': {
    settings: { DEEP_LINKS_PREFIXES: 'https://staff.test' },
    async run(app, os) {
      await signIn(app)
      const problems = []
      for (const [area, route, params, text] of FIRST_SCREENS) {
        try {
          await app.open(route, params)
          if (text) await app.shows(text)
        } catch (error) {
          problems.push(`${area}: ${error.message}`)
        }
      }
      if (problems.length > 0) throw new Error(problems.join('\n  '))
      app.followLink('https://staff.test/profile/user?domain=dewi.lestari')
      await app.shows('Dewi Lestari')
      if (os === 'ios') await readDocument(app)
    },
  },
  // No setting names the company's links, and the push service knows no project.
  'starts bare, from a link': {
    hasFirebase: false,
    openingLink: 'zuridor://zuridor/privacy',
    async run(app) {
      await signIn(app)
      await app.shows('Work anniversary')
    },
  },
}

/** The web view asks before it loads a document, which is then downloaded and left to the system's own viewer. */
async function readDocument(app) {
  await app.open('fileViewer', { url: DOCUMENT, title: 'guide.pdf' })
  app.tell('RNCWebView', 'topShouldStartLoadWithRequest', { url: DOCUMENT, lockIdentifier: 1 })
  await app.until(() => app.previewed.length > 0, 'The document does not open')
}
