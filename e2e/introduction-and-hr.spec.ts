import type { Page } from '@playwright/test'
import { expect, test } from './fixtures'

/** No screen leads to the HR record, so the test calls the store that it finds in the component tree. */
const openHrScreen = (page: Page, module: 'hr-profile' | 'payroll') =>
  page.evaluate((module) => {
    const root = document.getElementById('root') as unknown as Record<string, any>
    const container = Object.keys(root).find((key) => key.startsWith('__reactContainer'))
    const waiting = [root[container!]]
    while (waiting.length) {
      const node = waiting.pop()
      const store = node?.memoizedProps?.value?.rootStore?.hrProfileStore
      if (store) return store.checkSessionFlow(module)
      if (node) waiting.push(node.sibling, node.child)
    }
    throw new Error('The page has no store')
  }, module)

test('the introduction can be edited in two languages, with existing and new skills', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/my-introduction')
  const editor = page.getByTestId('introduction-screen')
  const text = page.getByRole('textbox', { name: 'Experience' })
  const save = page.getByRole('button', { name: 'Save' })
  const sheet = page.getByTestId('root-sheet')
  const changeLanguage = async (from: string, to: string) => {
    await page.getByRole('button', { name: from }).press('Enter')
    await expect(sheet.getByRole('radio', { name: to })).toBeVisible()
    await page.keyboard.press('Tab')
    await expect(sheet.getByRole('radio').first()).toBeFocused()
    await sheet.getByRole('radio', { name: to }).click()
    await expect(sheet).toBeHidden()
  }
  await expect(editor.getByText('Recruiting')).toBeVisible()
  await expect(save).toBeDisabled()

  await text.fill('I run the night trains.')
  await changeLanguage('English', 'Vietnamese')
  await expect(text).not.toHaveValue('I run the night trains.')
  await text.fill('Tôi lái tàu đêm.')
  await changeLanguage('Vietnamese', 'English')
  await expect(text).toHaveValue('I run the night trains.')

  await page.getByRole('button', { name: 'Add skills' }).click()
  await expect(page.getByRole('checkbox', { name: 'Negotiation' })).toBeChecked()
  await page.getByRole('checkbox', { name: 'Negotiation' }).click()
  await page.getByPlaceholder('Add skills').fill('Juggling')
  await page.getByRole('checkbox', { name: 'Juggling' }).click()
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(editor.getByText('Juggling')).toBeVisible()
  await expect(editor.getByText('Negotiation')).toBeHidden()

  await save.click()
  await expect(page.getByText('Save was successfull')).toBeVisible()
  await expect(page).toHaveURL('/')
  await page.goto('/my-introduction')
  await expect(text).toHaveValue('I run the night trains.')
  await expect(editor.getByText('Juggling')).toBeVisible()
  await changeLanguage('English', 'Vietnamese')
  await expect(text).toHaveValue('Tôi lái tàu đêm.')
})

test('the introduction keeps edits after a failed save, and going back asks before discarding them', async ({
  page,
  backend,
  openApp,
}) => {
  await backend.fault({ path: '/users/v2/skills/saveIntroductionAndSkills', kind: 500 })
  await openApp(page, '/user-detail?domain=linh.nguyen')
  await page.getByRole('button', { name: 'Edit introduction' }).click()
  const text = page.getByRole('textbox', { name: 'Experience' })
  await text.fill('Half a thought')
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByTestId('snack-bar')).toBeVisible()
  await expect(text).toHaveValue('Half a thought')

  const question = page.getByText('Are you sure to discard the changes you made?')
  await page.goBack()
  await expect(question).toBeVisible()
  await page.getByRole('button', { name: 'No', exact: true }).click()
  await expect(question).toBeHidden()
  await expect(page).toHaveURL('/my-introduction')
  await expect(text).toHaveValue('Half a thought')

  await page.getByRole('button', { name: 'Go Back' }).last().click()
  await page.getByRole('button', { name: 'Yes', exact: true }).click()
  await expect(text).toBeHidden()
})

test('the HR record opens only with the correct one-time code', async ({ page, openApp }) => {
  await openApp(page)
  await page.getByRole('tab', { name: 'Home' }).waitFor()
  await openHrScreen(page, 'payroll')
  const signIn = page.getByRole('button', { name: 'Sign in' })
  await expect(signIn).toBeDisabled()
  await page.getByLabel('Enter Orvex OTP').fill('111111')
  await signIn.click()
  await expect(page.getByText('Wrong OTP, please try again')).toBeVisible()

  await page.getByRole('button', { name: 'Use SMS OTP' }).click()
  await expect(page.getByText(/^Resend \(\d+s\)$/)).toBeVisible()
  await expect(signIn).toBeDisabled()
  await page.getByRole('button', { name: 'Allow' }).click()
  await expect(page.getByLabel('Enter SMS OTP')).toHaveValue(/^\d{6}$/)
  await signIn.click()
  await expect(page.getByText('Riverbank Commercial Bank')).toBeVisible()
  await page.getByRole('tab', { name: 'Tax' }).click()
  await expect(page.getByText('Personal income tax code')).toBeVisible()

  // The session lasts for a while, so the record now opens without a code.
  await openHrScreen(page, 'hr-profile')
  await page.getByRole('tab', { name: 'Family' }).click()
  await expect(page.getByText('Married')).toBeVisible()
  await expect(page.getByText('Husband')).toBeVisible()
})
