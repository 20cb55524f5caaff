import { BACKEND } from './requests.mjs'
import { screens, TEXTS } from './screens.ts'
import { sheets } from './sheets.ts'

/** How the texts of the app's error pages begin. */
const ERROR_PAGES = ['An error occurred', 'Oops', 'It may have been deleted', 'The transaction doesn']
const DOCUMENT = `${BACKEND}/media/documents/travel-guide.pdf`

export async function signIn(app) {
  await app.shows('Sign in')
  app.press('btn-login')
  await app.shows('Home')
  await app.rest()
}

/** Unlocks the HR record, which the payroll and the HR profile show. */
export async function enterCode(app) {
  await app.open('authenticatorOTP', { module: 'payroll' })
  app.type('246810')
  await app.rest()
  app.press('Sign in')
  await app.reaches('payroll')
}

/** Opens all entries even if some fail, so that one run reports every failure. */
async function each(app, entries, open) {
  const problems = []
  for (const [name, value] of entries) {
    try {
      await open(name, value)
      const [text] = app.squeezed()
      if (text) throw new Error(`No room for "${text}"`)
    } catch (error) {
      problems.push(`${name}: ${error.message}`)
    }
  }
  if (problems.length > 0) throw new Error(problems.join('\n  '))
}

/** The test runs by name. Each starts its own instance of the app, on iOS and on Android. */
export const VISITS = {
  'signs in and opens each screen': {
    settings: { DEEP_LINKS_PREFIXES: 'https://staff.test' },
    async run(app, os, records) {
      await signIn(app)
      await enterCode(app)
      const openings = Object.entries(screens(records)).flatMap(([name, all]) =>
        all.map((params) => [name, params]),
      )
      await each(app, openings, async (name, params) => {
        await app.open(name, params)
        const error = app.texts().find((shown) => ERROR_PAGES.some((start) => shown.startsWith(start)))
        if (error) throw new Error(`It shows "${error}"`)
        const text = TEXTS[params?.screen ?? name]
        if (text) await app.shows(text)
      })
      app.followLink('https://staff.test/profile/user?domain=dewi.lestari')
      await app.shows('Dewi Lestari')
      // A link to a screen inside a tab opens it above the profile, so going back returns to the profile.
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
      await each(app, Object.entries(sheets(records)), app.openSheet)
    },
  },
  'signs in after a tapped link': {
    settings: { DEEP_LINKS_PREFIXES: 'https://staff.test' },
    async run(app) {
      await app.shows('Sign in')
      app.followLink('https://staff.test/profile/user?domain=dewi.lestari')
      await signIn(app)
      await app.shows('Dewi Lestari')
      app.goBack()
      await app.reaches('home')
    },
  },
  'is online after a return': {
    async run(app) {
      await signIn(app)
      app.leave()
      await app.shows('No internet connection.')
      app.comeBack()
      await app.hides('No internet connection.')
    },
  },
  // Runs without DEEP_LINKS_PREFIXES and without a Firebase project.
  'starts bare, from a link': {
    hasFirebase: false,
    openingLink: 'zuridor://zuridor/privacy',
    async run(app, _os, _records, startAgain) {
      await signIn(app)
      await app.shows('Work anniversary')
      // The user stays signed in.
      await startAgain().shows('Work anniversary')
    },
  },
}

/** Instead of loading a document in the web view, the app downloads it and opens the system's viewer. */
async function readDocument(app) {
  await app.open('fileViewer', { url: DOCUMENT, title: 'guide.pdf' })
  app.tell('RNCWebView', 'topShouldStartLoadWithRequest', { url: DOCUMENT, lockIdentifier: 1 })
  await app.until(() => app.previewed.length > 0, 'The document does not open')
}
