import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

const EVENTS = '/features/v1/event'

const calendar = (page: Page) => page.getByTestId('orvex-personal-events-screen')
const card = (page: Page, subject: string) =>
  calendar(page).getByTestId('calendar-event').filter({ hasText: subject })
const dayCell = (page: Page, daysAhead: number) => {
  const day = new Date(Date.now() + daysAhead * 86_400_000)
  return page.getByLabel(
    day.toLocaleDateString('en-US', { month: 'long', day: 'numeric', year: 'numeric' }),
    { exact: true },
  )
}
const event = (page: Page) => page.getByTestId('event-detail-screen').last()
const answer = (page: Page) => event(page).getByTestId('event-answer')
const tab = (page: Page, name: string) => event(page).getByRole('tab', { name, exact: true })
const back = async (page: Page) => {
  const button = page.getByTestId('header-back-navigation').filter({ visible: true })
  await expect(button).toHaveCount(1) // there are two during a screen transition
  await button.click()
}

test('accepting or declining an event updates the event screen and the calendar', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/orvex/events')
  await expect(page.getByTestId('calendar-day-title')).toHaveText('Today')
  await card(page, 'Company hour').click()
  const accepted = event(page).getByTestId('event-accepted')
  const count = Number.parseInt((await accepted.textContent()) ?? '', 10)
  await expect(answer(page)).toHaveText('Accepted')

  // The request is slow, and its response is lost although the server has saved the answer.
  await backend.fault({ path: `${EVENTS}/maybeEventGroup`, kind: 'lost', times: 1 })
  let goOn = () => {}
  const isSlow = new Promise<void>((resolve) => (goOn = resolve))
  await page.route(`**${EVENTS}/maybeEventGroup*`, (route) => isSlow.then(() => route.continue()))
  await answer(page).click()
  await page.getByRole('radio', { name: 'Maybe' }).dblclick()
  await back(page)
  await card(page, 'Company hour').click()
  await expect(answer(page)).toBeDisabled()
  goOn()
  await expect(answer(page)).toHaveText('Maybe')
  expect(await backend.requests(`${EVENTS}/maybeEventGroup`)).toHaveLength(1)
  await expect(accepted).toHaveText(`${count - 1} accepted`)
  await answer(page).click()
  await page.getByRole('radio', { name: 'Declined' }).click()
  await expect(answer(page)).toHaveText('Join')
  await back(page)
  await expect(card(page, 'Colourful socks')).toBeVisible()
  await expect(card(page, 'Company hour')).toHaveCount(0)

  // After joining again, the event is back in the calendar.
  await page.goForward()
  await answer(page).click()
  await expect(answer(page)).toHaveText('Accepted')
  await expect(accepted).toHaveText(`${count} accepted`)
  await back(page)
  await expect(card(page, 'Company hour')).toBeVisible()

  // If the app stays open until the next day, the selected day is no longer called "Today".
  await page.clock.setFixedTime(Date.now() + 86_400_000)
  for (const state of ['hidden', 'visible']) {
    await page.evaluate((visibilityState) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState })
      document.dispatchEvent(new Event('visibilitychange'))
    }, state)
  }
  await expect(page.getByTestId('calendar-day-title')).toHaveText('Yesterday')
})

test('the event screen shows locations, files and attendees, and can switch its language', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/orvex/events')
  await dayCell(page, 1).click()
  await expect(page.getByTestId('calendar-day-title')).toHaveText('Tomorrow')
  await card(page, 'Two-day workshop').click()
  await event(page).getByTestId('event-address').click()
  await expect(page.getByTestId('event-location-list').getByText('Sky Lounge')).toBeVisible()
  await back(page)

  await expect(event(page).getByTestId('event-floor-map')).toHaveCount(3)
  // One of the links has a negative longitude.
  await expect(event(page).getByText('https://maps.')).toHaveCount(3)
  await tab(page, 'Files').click()
  await expect(event(page).getByTestId('event-file').first()).toBeVisible()
  // The files have loaded since the tab was selected. The next tab does not make the page jump.
  const [before, after] = await tab(page, 'Attendees').evaluate(async (button) => {
    const tabs = button.closest('[role="tablist"]')!.parentElement!
    const height = tabs.offsetHeight
    ;(button as HTMLElement).click()
    await new Promise(requestAnimationFrame)
    return [height, tabs.offsetHeight]
  })
  expect(Math.abs(after - before)).toBeLessThan(10)

  await page.getByTestId('header-language').click()
  await page.getByText('Vietnamese', { exact: true }).click()
  await expect(event(page).getByText('Hội thảo hai ngày')).toBeVisible()
  await tab(page, 'Location').click()
  await expect(event(page).getByText('Ra khỏi thang máy')).toBeVisible()

  await tab(page, 'Attendees').click()
  await event(page).getByTestId('attendees-accepted').click()
  const people = page.getByTestId('event-attendees-screen')
  await expect(people.getByRole('tab', { name: 'Accepted' })).toHaveAttribute('aria-selected', 'true')
  await people.getByRole('textbox').fill('LINH.')
  await people.getByRole('tab', { name: 'Total' }).click()
  await people.getByTestId('event-attendee').filter({ visible: true }).first().click()
  await expect(page).toHaveURL(/domain=linh\./)
})

test('the host of an event can invite colleagues and external guests, each of them once', async ({
  page,
  backend,
  openApp,
}) => {
  await openApp(page, '/orvex/events', 'mai.tran')
  await card(page, 'Company hour').click()
  await answer(page).click()
  const invitation = page.getByTestId('event-invite-screen')
  const search = invitation.getByPlaceholder('Name or email address')
  const choose = (name: string) => invitation.getByRole('radio', { name }).click()
  await search.fill('guest@partner.example')
  await choose('guest@partner.example')
  await search.fill('trần')
  await choose('Trang Mai')
  await search.fill('')
  await expect(invitation.getByRole('radio')).toHaveText([/^guest@/, /^Trang Mai/])
  const comment = invitation.getByPlaceholder('Write a comment')
  await comment.fill('Bring a colleague')
  // The response is lost although the server has sent the invitation.
  await backend.fault({ path: `${EVENTS}/forwardEventGroup`, kind: 'lost', times: 1 })
  await invitation.getByTestId('send-invitation').click()
  // The snack bar appears above the comment field, and closes on a tap.
  const message = page.getByTestId('snack-bar')
  await expect(message).toHaveText('Your invitation was sent')
  const field = (await comment.boundingBox())!
  const bottom = async () => message.boundingBox().then((box) => box!.y + box!.height)
  await expect.poll(bottom).toBeLessThan(field.y)
  await message.click()
  await expect(message).toBeHidden({ timeout: 1500 })
  // Nobody is selected any more, so the next invitation goes to other people only.
  await expect(invitation.getByTestId('send-invitation')).toBeDisabled()
  const body = {
    comment: 'Bring a colleague',
    listDomains: ['trang.mai'],
    listExternalEmails: ['guest@partner.example'],
  }
  expect(await backend.requests(`${EVENTS}/forwardEventGroup`)).toMatchObject([{ body }])

  await back(page)
  await tab(page, 'Attendees').click()
  await event(page).getByTestId('attendees-none').click()
  await page.getByTestId('event-attendees-screen').getByRole('textbox').fill('guest@')
  await expect(page.getByTestId('event-attendee').filter({ visible: true })).toHaveCount(1)
})

test('a failed answer to an event changes nothing, and a calendar that fails to load can be retried', async ({
  page,
  backend,
  openApp,
  context,
}) => {
  await openApp(page, '/orvex/events')
  await expect(card(page, 'Company hour')).toBeVisible()
  await backend.fault({ path: `${EVENTS}/calendar`, kind: 500, times: 1 })
  await dayCell(page, 1).click()
  await calendar(page).getByRole('button', { name: 'Try again' }).click()
  await expect(card(page, 'Two-day workshop')).toBeVisible()
  await dayCell(page, 0).click()
  await card(page, 'Company hour').click()

  await backend.fault({ path: `${EVENTS}/declineEventGroup`, kind: 500, times: 1 })
  await answer(page).click()
  await page.getByRole('radio', { name: 'Declined' }).click()
  await expect.poll(() => backend.requests(`${EVENTS}/declineEventGroup`)).toHaveLength(1)
  await expect(answer(page)).toHaveText('Accepted')

  await answer(page).click()
  await page.getByRole('radio', { name: 'Declined' }).click()
  await expect(answer(page)).toHaveText('Join')
  await backend.fault({ path: `${EVENTS}/joinAndAccept`, kind: 500, times: 1 })
  await answer(page).click()
  await expect(page.getByTestId('snack-bar')).toContainText('Something wrong, please try again.')
  await expect(answer(page)).toHaveText('Join')

  await context.setOffline(true)
  await expect(page.getByText('No internet connection.').filter({ visible: true })).toBeVisible()
  await context.setOffline(false)
  await expect(answer(page)).toBeVisible()
})

test('a day without events and an event that does not exist each show a message', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.reset('empty')
  await openApp(page, '/orvex/events')
  await expect(calendar(page).getByText('No event', { exact: true })).toBeVisible()

  await page.goto('/event-detail?id=gone')
  await page.getByText('Go Back', { exact: true }).click()
  await expect(page).toHaveURL('/')
})
