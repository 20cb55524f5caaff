import type { Locator, Page } from '@playwright/test'
import { expect, test } from './fixtures'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const chip = (part: Locator, name: string) => part.getByRole('button', { name, exact: true })

async function choose(page: Page, part: Locator, section: string, option: string) {
  await chip(part, section).click()
  const confirm = page.getByRole('button', { name: 'Show Results' })
  await page.getByRole('button', { name: option, exact: true }).last().click()
  await confirm.click()
  await expect(confirm).toBeHidden()
}

test('support services, departments and colleagues can be filtered and opened', async ({ page, openApp }) => {
  const services = page.getByTestId('support-contact:contact-screen')
  const department = page.getByTestId('support-contact:department-screen')
  const colleagues = page.getByTestId('support-contact:colleague-screen')

  await openApp(page, '/support-contact')
  await expect(chip(services, 'Riverside Tower, Ho Chi Minh City')).toBeVisible()
  await choose(page, services, 'Riverside Tower, Ho Chi Minh City', 'Bridge Yard, London')
  await services.getByText('IT Services').click()
  const service = page.getByTestId('support-contact-detail')
  await expect(service).toContainText('Monday to Friday, 08:00 – 17:30')
  // The service is closed on these days, so they are not listed.
  await expect(service).not.toContainText('Sundays and holidays')
  await expect(service).toContainText('Agus Hidayat')
  await page.goBack()

  await tab(page, 'Department').click()
  await expect(department.getByText('Khoa Lê')).toHaveCount(2)
  await choose(page, department, 'Product & Design', 'Engineering')
  await expect(department.getByText('Chia-Hao Chen')).toBeHidden()
  await department.getByText('See more', { exact: true }).click()
  await department.getByText('Chia-Hao Chen').click()
  await expect(department.getByText('Xinyi Wang')).toBeHidden()

  await tab(page, 'Colleagues').click()
  await expect(colleagues.getByText('Bảo Phạm')).toBeVisible()
  await choose(page, colleagues, 'Technology', 'Growth')
  await expect(colleagues.getByText('Sophie Bennett')).toBeVisible()
  await choose(page, colleagues, 'Brand & Communications', 'Volunteer Network')
  await expect(colleagues.getByText('Daniel Foster')).toBeVisible()
  // The last colleague on the last of four pages.
  const last = colleagues.getByText('Budi Setiawan')
  await expect(async () => {
    await page.mouse.move(180, 500)
    await page.mouse.wheel(0, 4000)
    await expect(last).toBeVisible({ timeout: 500 })
  }).toPass()
  await last.click()
  await expect(page.getByTestId('user-detail-screen')).toContainText('Reception Lead')
})

test('the support centre lists the requests of the user and filters them by provider, status and type', async ({
  page,
  openApp,
  backend,
}) => {
  const requests = page.getByTestId('support-center:request-screen')
  // The screen and its filter each send this request.
  await backend.fault({ path: '/*/getProviderActive', kind: 500, times: 2 })
  await openApp(page, '/support-center')
  await expect(page.getByText('Send Feedback')).toBeVisible()
  await tab(page, 'My requests').click()
  await expect(requests.getByTestId('work-card').first()).toContainText('Open')
  await chip(requests, 'Provider').click()
  await page.getByTestId('root-sheet').getByRole('button', { name: 'Try again' }).click()
  await page.getByRole('button', { name: 'Legal', exact: true }).click()
  await page.getByRole('button', { name: 'Show Results' }).click()
  await choose(page, requests, 'Open', 'All')
  // Changing the status resets the other filters.
  await expect(chip(requests, 'Provider')).toBeVisible()
  await choose(page, requests, 'Type', 'Have a feedback')
  await expect(requests.getByTestId('work-card').first()).toContainText('Have a feedback')
  await requests.getByText('See more', { exact: true }).first().click()
  await expect(page.getByTestId('request-detail-screen')).toContainText('Have a feedback')
})

test('links to a department without access and to a missing service show a message', async ({
  page,
  openApp,
  backend,
}) => {
  const department = page.getByTestId('support-contact:department-screen')
  await openApp(page, '/support-contact/department?data=AUD')
  await expect(department.getByText('Data not accessible')).toBeVisible()
  // The screen and its filter each send this request.
  await backend.fault({ path: '/features/v1/contact/get-departments-by-bu', kind: 500, times: 2 })
  await choose(page, department, 'Technology', 'Operations')
  await department.getByRole('button', { name: 'Try again' }).click()
  await expect(department.getByText('Trucks, halls and shifts in six countries.')).toBeVisible()

  await backend.fault({ path: '/features/v1/contact/departments', delay: 1500 })
  await department.getByText('Tuấn Bùi').click()
  await expect(department.getByText('Trucks, halls and shifts in six countries.')).toBeVisible()

  await page.goto('/contact-detail?contactId=nobody')
  await expect(page.getByTestId('support-contact-detail')).toContainText('No Data')
})
