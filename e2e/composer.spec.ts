import type { Locator, Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const media = (path: string) => `local-backend/seed/media/${path}`

const newsOf = (page: Page) => page.getByTestId('orvex-news-feed-screen')

async function pick(page: Page, button: Locator, files: string[]) {
  const chooser = page.waitForEvent('filechooser')
  await button.click()
  await (await chooser).setFiles(files.map(media))
}

async function write(page: Page, text: string) {
  await page.getByTestId('post-status-box').first().click()
  await page.getByPlaceholder("What's on your mind, Linh?").fill(text)
}

test('a group post can have a schedule, a support contact, a mention, files, photos and a video', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/orvex')
  await write(page, 'Please ')

  await page.getByTestId('destination').click()
  await page.getByRole('radio', { name: /^Group/ }).click()
  await page.getByText('Design Corner').filter({ visible: true }).click()
  await page.getByText('Done').click()
  await expect(page.getByTestId('destination')).toContainText('Design Corner')

  await page.getByText('Schedule post').click()
  await page.getByRole('checkbox', { name: 'Notify members via email' }).click()
  await page.getByRole('checkbox', { name: 'Set end time' }).click()
  await page.getByText('Next 2 days').click()
  await page.getByText('Set', { exact: true }).click()
  const schedule = page.getByTestId('expiration-bar')
  await expect(schedule).toContainText(/Publishes at .+ Expires after/)
  const [, end] = (await schedule.innerText()).split('Expires after ')

  await page.getByText('Add support contact').click()
  await page.getByRole('tab', { name: 'Support Services' }).click()
  await page.getByPlaceholder('Search in Support Services').fill('nhà ăn')
  await page.getByText('Canteen').click()

  const field = page.getByRole('textbox')
  await field.click()
  await page.keyboard.type('ask @thảo')
  await page.getByTestId('mention-suggestions').getByText('Thảo Vũ').click()
  await expect(field).toBeFocused()
  await page.keyboard.type('#lunch https://menu.company.com/a https://menu.company.com/b')
  await expect(field).toHaveValue(
    'Please ask Thảo Vũ #lunch https://menu.company.com/a https://menu.company.com/b',
  )
  await page.getByRole('button', { name: 'Change' }).click()
  await page.getByText('a', { exact: true }).click()
  await page.getByText('Done').click()

  await pick(page, page.getByText('File', { exact: true }), ['documents/travel-guide.pdf'])
  await page.getByText('Choose from gallery').click()
  const gallery = page.getByTestId('gallery')
  await pick(page, gallery.getByRole('button'), [
    'posts/coffee.webp',
    'posts/books.webp',
    'videos/sea-waves.mp4',
  ])
  for (const name of ['coffee.webp', 'books.webp', 'sea-waves.mp4']) {
    await expect(gallery.getByRole('checkbox', { name })).toBeChecked()
  }
  await page.getByText('Done').click()
  await expect(page.getByTestId('link-card')).toBeHidden()
  await page.getByTestId('post-media').getByText('Edit').click()
  const editor = page.getByRole('dialog')
  await editor.getByRole('button', { name: 'Remove' }).first().click()
  await editor.getByText('Done').click()

  await backend.fault({ path: '/features/v1/upload', delay: 500 })
  await page.getByTestId('post-button').click()
  await expect(page.getByTestId('creating-post')).toBeVisible()
  await expect(page.getByText('Your post has been published')).toBeVisible()
  await expect(page.getByTestId('creating-post')).toBeHidden()
  const news = newsOf(page)
  for (const text of ['Thảo Vũ', '#lunch', 'travel-guide.pdf', 'Canteen', 'This post will be published on']) {
    await expect(news.getByText(text).first()).toBeVisible()
  }
  const mails = await (await page.request.get('/control/mails')).json()
  expect(mails).toMatchObject([{ to: 'design.corner@zuridor.example' }])
  const [{ body }] = await backend.requests('/features/v2/social/feed/post')
  const address = (name: string) => expect.stringMatching(`/${name}$`)
  expect(new Date(body.expirationDate)).toEqual(new Date(end))
  expect(body.multiLanguageData.en).toMatchObject({
    listHashtag: ['#lunch'],
    attachment: [
      { image: [{ big: address('books.webp') }] },
      { file: { url: address('travel-guide.pdf') } },
      { video: { url: address('sea-waves.mp4') } },
      { link: { url: 'https://menu.company.com/a' } },
    ],
  })
})

test('the post composer keeps its text after a failed upload, a failed post and a lost connection', async ({
  page,
  context,
  openApp,
  backend,
}) => {
  await openApp(page, '/orvex')
  await write(page, 'With a picture')
  // At first the camera is unavailable, as if another app were using it.
  await page.evaluate(() => {
    const { mediaDevices } = navigator
    const { getUserMedia } = mediaDevices
    mediaDevices.getUserMedia = async () => {
      mediaDevices.getUserMedia = getUserMedia
      throw new DOMException('', 'NotReadableError')
    }
  })
  await page.getByText('Take photo').click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByTestId('camera-shutter')).toBeEnabled()
  await page.getByTestId('camera-close').click()
  await pick(page, page.getByText('File', { exact: true }), ['documents/travel-guide.pdf'])
  await backend.fault({ path: '/features/v1/upload', kind: 500, times: 1 })
  await page.getByTestId('post-button').click()
  await expect(page.getByText('An error has occured, please try again')).toBeVisible()
  await expect(page.getByTestId('creating-post')).toBeHidden()
  expect(await backend.requests('/features/v2/social/feed/post')).toEqual([])

  // The composer opens again with the text and the file of the failed post.
  await page.getByTestId('post-status-box').first().click()
  await expect(page.getByRole('textbox')).toHaveValue('With a picture')
  await expect(page.getByText('travel-guide.pdf')).toBeVisible()
  const refused = `Mai's "R&D" <plan>`
  await page.getByRole('textbox').fill(refused)
  await backend.fault({ path: '/features/v2/social/feed/post', kind: 500, times: 1 })
  await page.getByTestId('post-button').click()
  await expect(page.getByText('Something went wrong or maybe lost connection')).toBeVisible()
  await expect(newsOf(page).getByText(refused)).toBeHidden()

  // The server saves the post, but its response is lost and the look-ups fail. Posting it again must not
  // create a second one.
  await backend.fault({ path: '/features/v2/social/feed/post', kind: 'lost', times: 1 })
  await backend.fault({ path: '/features/v2/social/feed/list-user-home', kind: 500, times: 2 })
  await page.getByTestId('post-status-box').first().click()
  await page.getByTestId('post-button').click()
  await expect.poll(() => backend.requests('/features/v2/social/feed/post')).toHaveLength(2)
  await expect(page.getByTestId('creating-post')).toBeHidden()
  await page.getByTestId('post-status-box').first().click()
  await page.getByTestId('post-button').click()
  await expect(page.getByText('Your post has been published')).toBeVisible()
  await expect(newsOf(page).getByText(refused)).toHaveCount(1)
  expect(await backend.requests('/features/v2/social/feed/post')).toHaveLength(2)

  await write(page, 'Still here')
  await context.setOffline(true)
  await expect(page.getByRole('textbox')).toBeHidden()
  await context.setOffline(false)
  await expect(page.getByRole('textbox')).toHaveValue('Still here')
})

test('an unfinished post returns after a notification has closed the composer, and after the session has ended', async ({
  page,
  openApp,
  signIn,
  backend,
}) => {
  const group = page.getByTestId('group-detail-screen')
  const compose = () => group.getByTestId('post-status-box').click()
  await openApp(page, '/group-detail?id=g212')
  await compose()
  await page.getByRole('textbox').fill('Given up')
  await page.goBack()
  await compose()
  await expect(page.getByRole('textbox')).toHaveValue('')
  await page.getByRole('textbox').fill('Half a thought for ')
  await page.getByRole('textbox').press('End')
  await page.keyboard.type('@thảo')
  await page.getByTestId('mention-suggestions').getByText('Thảo Vũ').click()
  await pick(page, page.getByText('File', { exact: true }), ['documents/travel-guide.pdf'])
  await tapNotification(page, 'CHANGEROLE', 'g212')
  await expect(page.getByRole('textbox')).toBeHidden()
  await compose()
  await expect(page.getByRole('textbox')).toHaveValue(/^Half a thought for Thảo Vũ/)
  await expect(page.getByText('travel-guide.pdf')).toBeVisible()

  // The files are deleted at the end of the session.
  await backend.fault({ path: '/features/v1/upload', kind: 401, times: 1 })
  await page.getByTestId('post-button').click()
  await signIn(page)
  await page.getByTestId('social-tabbar').click()
  await newsOf(page).getByTestId('post-status-box').click()
  await expect(page.getByRole('textbox')).toHaveValue(/^Half a thought for Thảo Vũ/)
  await expect(page.getByText('travel-guide.pdf')).toBeHidden()
  await page.getByTestId('post-button').click()
  await expect(page.getByText('Your post has been published')).toBeVisible()
})
