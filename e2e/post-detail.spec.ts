import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

const COMMENTS = '/features/v1/social/comment'
const openPost = (id: string) => `/feed-detail?id=${id}`
/** Demo posts: with 200 comments, by the signed-in user, and on the wall of a user to connect to. */
const DISCUSSED = 'f10715'
const OWN = 'f10712'
const ON_A_WALL = 'f30004'

const comments = (page: Page) => page.getByTestId('comment')
const saying = (page: Page, text: string) => comments(page).filter({ hasText: text })
const news = (page: Page) => page.getByTestId('orvex-news-feed-screen')
const field = (page: Page) => page.getByTestId('comment-input')
const send = (page: Page) => page.getByTestId('send-comment').click()

/** The vertical position of a comment, after its entrance animation and the layout of the list. */
const standing = (comment: Locator) =>
  comment.evaluate(async (element) => {
    const motions = document
      .getAnimations()
      .filter(({ effect }) => (effect as KeyframeEffect).target?.contains(element))
    await Promise.allSettled(motions.map(({ finished }) => finished))
    await new Promise((painted) => requestAnimationFrame(() => setTimeout(painted)))
    return element.getBoundingClientRect().y
  })

/** Long-presses a comment. First waits until the keyboard has closed, because the list moves until then. */
async function hold(bubble: Locator) {
  await expect(field(bubble.page())).not.toBeFocused()
  await bubble.scrollIntoViewIfNeeded()
  await bubble.click({ delay: 700, position: { x: 12, y: 4 } })
}

async function findInNews(page: Page, words: string) {
  const post = page.getByTestId('post').filter({ hasText: words })
  await expect(async () => {
    await news(page).hover()
    await page.mouse.wheel(0, 400)
    await expect(post.getByTestId('post-text')).toBeInViewport({ timeout: 200 })
  }).toPass()
  return post
}

test('comments on a post can be sent, liked, answered, edited and deleted', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/orvex')
  const post = await findInNews(page, '200 comments')
  // The text is known from the news and shows before the server has responded.
  await backend.fault({ path: '/features/v2/social/feed/detail', kind: 'hang' })
  await post.getByTestId('post-text').click({ position: { x: 4, y: 4 } })
  const screen = page.getByTestId('feed-detail-screen')
  await expect(screen.getByTestId('post-text')).toBeVisible()

  const first = comments(page).first()
  await first.getByTestId('comment-bubble').scrollIntoViewIfNeeded()
  const words = (await first.getByTestId('comment-bubble').innerText()).split('\n').at(-1) ?? ''
  const place = await standing(saying(page, words).first())
  await page.getByText('See previous comments').click()
  await expect(comments(page).first()).not.toContainText(words)
  expect(await standing(saying(page, words).first())).toBeCloseTo(place, -1)

  await backend.fault({ path: `${COMMENTS}/post`, delay: 500, times: 1 })
  await field(page).click()
  await page.keyboard.type('Well said @thảo')
  await page.getByTestId('mention-suggestions').getByText('Thảo Vũ').click()
  await send(page)
  const own = saying(page, 'Well said Thảo Vũ')
  await expect(own).toContainText('Posting...')
  await expect(own).toBeInViewport()
  await expect(own.getByText('Reply')).toBeHidden()
  await expect(own).toContainText('a few seconds ago')
  await expect(screen.getByText('201 comments')).toBeAttached()

  await own.getByTestId('react-button').click()
  await expect(own.getByTestId('comment-reactions')).toHaveText('1')
  // Press Reply while the field is focused: the comment must not move away during the press.
  await field(page).click()
  await own.getByText('Reply').click()
  await expect(page.getByTestId('comment-composer')).toContainText('Replying to Linh Nguyễn')
  await page.keyboard.type('and so do I')
  await send(page)
  const reply = saying(page, 'Linh Nguyễn and so do I').last()
  await expect(reply).toContainText('a few seconds ago')

  const edit = page.getByRole('button', { name: 'Edit', exact: true })
  await expect(async () => {
    await hold(own.first().getByTestId('comment-bubble').first())
    await expect(edit).toBeVisible({ timeout: 1500 })
  }).toPass()
  await edit.click()
  await expect(field(page)).toHaveValue('Well said Thảo Vũ  ')
  await page.keyboard.type('indeed')
  await send(page)
  await expect(own.first()).toContainText('(edited)')
  const message = expect.stringMatching(/^Well said {{u1027}} +indeed$/)
  expect(await backend.requests(`${COMMENTS}/edit`)).toMatchObject([{ body: { message } }])

  await hold(reply.getByTestId('comment-bubble'))
  await page.getByRole('button', { name: 'Delete' }).click()
  await page.getByRole('button', { name: 'Yes' }).click()
  await expect(reply).toHaveCount(0)
})

test('a post can be shared by email with colleagues and external addresses', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, openPost(ON_A_WALL))
  await page.getByText('Share', { exact: true }).click()
  await page.getByText('Share to email').click()
  await page.getByRole('radio', { name: 'Daniel Foster' }).click()
  const search = page.getByPlaceholder('Name or email address')
  await search.fill('friend@home.org')
  await page.getByRole('radio', { name: 'friend@home.org' }).click()
  await search.fill('')
  await expect(page.getByText('Invited')).toBeVisible()

  await backend.fault({ path: '/features/v1/social/feed/shareToMail', kind: 500, times: 1 })
  await page.getByText('Done').click()
  await expect(page.getByText('Share post fail')).toBeVisible()
  await page.getByText('Done').click()
  await expect(page.getByText('Share post success')).toBeVisible()
  await expect(page.getByTestId('feed-detail-screen')).toBeVisible()
  const mails = await (await page.request.get('/control/shared-mails')).json()
  expect(mails).toEqual([
    { feedId: ON_A_WALL, toEmails: ['daniel.foster@zuridor.example', 'friend@home.org'] },
  ])
})

test('a user can comment on a wall after connecting to its owner', async ({ page, openApp }) => {
  await openApp(page, openPost(ON_A_WALL))
  await page.getByTestId('connect-bar').getByRole('button').click()
  await expect(page.getByText('You connected to Mai Trần.')).toBeVisible()
  await field(page).fill('Me too!')
  await send(page)
  await expect(saying(page, 'Me too!')).toContainText('a few seconds ago')
})

test('a post and comments that fail to load can be retried, and an unsent comment is marked as failed', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: '/features/v2/social/feed/detail', kind: 500, times: 1 })
  await backend.fault({ path: `${COMMENTS}/list`, kind: 500 })
  await openApp(page, openPost(OWN))
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByTestId('post')).toBeVisible()
  const again = page.getByRole('button', { name: 'Try again' }).filter({ visible: true })
  await expect(again).toBeAttached()
  await backend.control('reset')
  await again.click()
  await expect(comments(page)).not.toHaveCount(0)

  await backend.fault({ path: `${COMMENTS}/post`, kind: 500 })
  await backend.fault({ path: `${COMMENTS}/delete`, kind: 500 })
  await field(page).fill('Lost')
  await send(page)
  // The app tries three more times, each time after a longer delay.
  await expect(saying(page, 'Lost')).toContainText('Comment failed', { timeout: 20_000 })
  await hold(saying(page, 'Lost').getByTestId('comment-bubble'))
  await expect(page.getByRole('button', { name: 'Copy' })).toBeVisible()
  await expect(page.getByRole('button', { name: 'Delete' })).toBeHidden()
})

test('a comment that fails after the post was left is in the field when the post is opened again', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/orvex')
  await backend.fault({ path: `${COMMENTS}/post`, kind: 500 })
  const open = () =>
    page
      .getByTestId('post-text')
      .first()
      .click({ position: { x: 4, y: 4 } })
  await open()
  await field(page).fill('Lost')
  await send(page)
  await page.goBack()
  await expect(page.getByTestId('snack-bar')).toContainText('Comment failed', { timeout: 20_000 })
  await open()
  await expect(field(page)).toHaveValue('Lost')
})

test('the post screen closes only after the server has deleted the post', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, openPost(OWN))
  const removal = '/features/v1/social/feed/delete'
  await backend.fault({ path: removal, kind: 500, times: 1 })
  const remove = async () => {
    await page.getByTestId('post-actions').click()
    await page.getByRole('button', { name: 'Delete post' }).click()
    await page.getByRole('button', { name: 'Yes' }).click()
  }
  await remove()
  await expect(page.getByTestId('snack-bar')).toBeVisible()
  await expect(page.getByTestId('feed-detail-screen')).toBeVisible()
  await backend.fault({ path: removal, kind: 'lost', times: 1 })
  await remove()
  await expect(page.getByTestId('feed-detail-screen')).toBeHidden()
  await page.goto(openPost(OWN))
  await expect(page.getByText('This post has been deleted')).toBeVisible()
})

test('the comment field is focused after pressing Comment, or after scrolling to the last comment', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/orvex')
  const post = await findInNews(page, '32 conversations')
  await post.getByText('Comment', { exact: true }).click()
  await expect(field(page)).toBeFocused()
  await expect(news(page)).toBeHidden()
  await page.keyboard.type('First!')
  await send(page)
  await expect(saying(page, 'First!')).toContainText('a few seconds ago')

  await page.goto(`${openPost(DISCUSSED)}&seeComment=true`)
  await expect(comments(page)).not.toHaveCount(0)
  await expect(field(page)).toBeHidden()
  await expect(async () => {
    await page.getByTestId('comment-list').hover()
    await page.mouse.wheel(0, 500)
    await expect(field(page)).toBeFocused({ timeout: 200 })
  }).toPass()
})
