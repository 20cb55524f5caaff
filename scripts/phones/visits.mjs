import { BACKEND } from './requests.mjs'
import { screens, TEXTS } from './screens.ts'
import { sheets } from './sheets.ts'

const DOCUMENT = `${BACKEND}/media/documents/travel-guide.pdf`

async function signIn(app) {
  await app.shows('Sign in')
  app.press('btn-login')
  await app.shows('Home')
  await app.rest()
}

/** Goes through all of them, so that one run tells everything that fails. */
async function each(entries, open) {
  const problems = []
  for (const [name, value] of entries) {
    try {
      await open(name, value)
    } catch (error) {
      problems.push(`${name}: ${error.message}`)
    }
  }
  if (problems.length > 0) throw new Error(problems.join('\n  '))
}

/** Each runs in an app of its own, on both systems. */
export const VISITS = {
  'signs in and opens each screen': {
    settings: { DEEP_LINKS_PREFIXES: 'https://staff.test' },
    async run(app, os, records) {
      await signIn(app)
      const openings = Object.entries(screens(records)).flatMap(([name, all]) =>
        all.map((params) => [name, params]),
      )
      await each(openings, async (name, params) => {
        await app.open(name, params)
        if (TEXTS[name]) await app.shows(TEXTS[name])
      })
      app.followLink('https://staff.test/profile/user?domain=dewi.lestari')
      await app.shows('Dewi Lestari')
      // A page of a tab opens above her.
      app.followLink('https://staff.test/me/my_task')
      await app.reaches('myTask')
      await app.rest()
      app.goBack()
      await app.reaches('userDetail')
      if (os === 'ios') await readDocument(app)
    },
  },
  'opens each sheet': {
    async run(app, _os, records) {
      await signIn(app)
      await each(Object.entries(sheets(records)), app.openSheet)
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
