import type { Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const PARCELS = '/integration/api/v3/postal'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true })
const sheet = (page: Page) => page.getByTestId('root-sheet')

async function fillRecipient(page: Page, name: string, note = '') {
  await sheet(page).getByRole('textbox', { name: 'Full name' }).fill(name)
  await sheet(page).getByRole('textbox', { name: 'Tel' }).fill('0912 345 678')
  await sheet(page).getByRole('textbox', { name: 'Address' }).fill('5 Lotus Lane, Hanoi')
  await sheet(page).getByRole('textbox', { name: 'Note' }).fill(note)
  await sheet(page).getByRole('button', { name: /^Save/ }).dblclick()
  await expect(sheet(page)).toBeHidden()
}

test('a parcel request can be sent to several recipients and edited afterwards', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp(page, '/request-portals')
  await button(page, 'Send a parcel').click()
  await page.getByRole('radio', { name: /^Road Transport/ }).click()
  await button(page, 'Confirm').click()
  await expect(button(page, 'Road Transport')).toBeVisible()
  await expect(button(page, 'Submit')).toBeDisabled()

  await button(page, 'Sender Info').click()
  const office = async (name: RegExp) => {
    await button(page, /^Office address/).click()
    await page.getByRole('radio', { name }).click()
  }
  await office(/^Pudong Square/)
  await expect(button(page, 'Carrier, Sao Mai Post')).toBeVisible()
  await office(/^Nanshan Park/)
  await expect(button(page, 'Carrier,')).toBeDisabled()

  await button(page, 'Add recipient').click()
  await sheet(page).getByRole('button', { name: 'Save' }).click()
  await expect(sheet(page).getByText('This field is required')).toHaveCount(3)
  await fillRecipient(page, 'Lan')
  await button(page, 'Add recipient').click()
  await fillRecipient(page, ' Lan ', 'Two keys')
  await button(page, 'Add recipient').click()
  await fillRecipient(page, 'Bình')
  await expect(page.getByText('(2/50)')).toBeVisible()

  // The form keeps its input when the sender has no parcel codes left, and after a failed request.
  const tel = page.getByRole('textbox', { name: 'Tel' })
  await tel.fill('0900000000')
  const refused = page.waitForRequest(/createDomesticShipping/)
  await button(page, 'Submit').click()
  await expect(page.getByText('Submit not allowed')).toBeVisible()
  expect((await refused).postDataJSON().shippingDetails.carrier).toBe('')
  await button(page, 'Later').click()
  await tel.fill('0911 111 111')
  await office(/^Pudong Square/)
  await backend.fault({ path: `${PARCELS}/createDomesticShipping`, kind: 500, times: 1 })
  await button(page, 'Submit').click()
  await button(page, 'Try again').click()
  await expect(page.getByText('Two keys')).toBeVisible()
  await page.getByRole('checkbox', { name: /^Bubble wrapping/ }).click()
  // The response is lost although the server has carried out the request.
  await backend.fault({ path: `${PARCELS}/createDomesticShipping`, kind: 'lost', times: 1 })
  await button(page, 'Submit').dblclick()
  await button(page, 'View my ticket').click()
  await expect(page.getByTestId('work-recipient')).toHaveCount(2)
  const order = {
    senderInfo: { name: 'Linh Nguyễn', siteID: 'sha' },
    shippingDetails: { carrier: 'sao-mai' },
    additionalServices: ['bubble_wrapping'],
  }
  const sent = await backend.requests(`${PARCELS}/createDomesticShipping`)
  expect(sent).toHaveLength(3)
  expect(sent[2].body).toMatchObject({ ...order, listRecipientInfo: [{ note: 'Two keys' }, { note: '' }] })

  await button(page, 'Edit').click()
  await button(page, 'Edit Lan').click()
  await fillRecipient(page, 'Lan Anh')
  await button(page, 'Delete Bình').click()
  await button(page, 'Confirm').click()
  await expect(page.getByText('Canceled')).toBeVisible()
  for (const leave of [() => button(page, 'Cancel').click(), () => page.goBack()]) {
    await leave()
    await button(page, 'Stay on page').click()
  }
  await backend.fault({ path: `${PARCELS}/editDomesticShipping`, kind: 'lost', times: 1 })
  await button(page, 'Save').click()
  await expect(page.getByTestId('request-detail-screen')).toBeVisible()
  await expect(page.getByTestId('request-detail-screen').getByText('Lan Anh')).toBeVisible()
  expect(await backend.requests(`${PARCELS}/editDomesticShipping`)).toMatchObject([{ body: order }])

  await page.goBack()
  await expect(button(page, 'Send a parcel')).toBeVisible()
})

test('the parcel form keeps the input of the user when the sender data loads late', async ({
  page,
  openApp,
  backend,
}) => {
  await backend.fault({ path: `${PARCELS}/getDomesticShippingInfos`, delay: 6000 })
  await openApp(page, '/send-parcel-form')
  await button(page, 'Confirm').click()
  await button(page, 'Sender Info').click()
  const name = page.getByRole('textbox', { name: 'Full name' })
  await name.fill('The post room')
  await button(page, 'Add recipient').click()
  await fillRecipient(page, 'Lan')
  await expect(page.getByRole('textbox', { name: 'Tel' })).not.toHaveValue('')
  await expect(name).toHaveValue('The post room')
  await expect(page.getByText('(1/50)')).toBeVisible()
})

test('a parcel request that was sent is in the list, and no longer in the form, after a tapped notification', async ({
  page,
  openApp,
}) => {
  await openApp(page, '/my-requests')
  const latest = page.getByTestId('work-card').first()
  await expect(latest).toBeVisible()
  await page.getByRole('tab', { name: 'Form Portal' }).click()
  await button(page, 'Send a parcel').click()
  await button(page, 'Confirm').click()
  await button(page, 'Add recipient').click()
  await fillRecipient(page, 'Lan')
  await button(page, 'Submit').click()
  await expect(button(page, 'View my ticket')).toBeVisible()
  await tapNotification(page, 'NEWTASK', '48040')
  await page.getByRole('button', { name: 'Go Back' }).filter({ visible: true }).click()
  await page.getByRole('tab', { name: 'My Forms' }).click()
  await expect(latest).toContainText(/(seconds|minute) ago/)
})

test('a recipient comes back after a tapped notification has closed its sheet', async ({ page, openApp }) => {
  const address = sheet(page).getByRole('textbox', { name: 'Address' })
  await openApp(page, '/send-parcel-form')
  await button(page, 'Confirm').click()
  await button(page, 'Add recipient').click()
  await fillRecipient(page, 'Lan')
  await button(page, 'Add recipient').click()
  await address.fill('12 Harbour Road')
  await tapNotification(page, 'NEWTASK', '48040')
  await expect(page.getByTestId('task-detail-screen')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click()
  await button(page, 'Confirm').click()

  await button(page, 'Edit Lan').click()
  await expect(address).toHaveValue('5 Lotus Lane, Hanoi')
  await sheet(page).getByRole('button', { name: 'Cancel' }).click()
  await expect(sheet(page)).toBeHidden()
  await button(page, 'Add recipient').click()
  await expect(address).toHaveValue('12 Harbour Road')
})

test('a saved parcel request can be edited if the server sends no parcel numbers and no services', async ({
  page,
  openApp,
  backend,
}) => {
  await page.route(`**${PARCELS}/detail?*`, async (route) => {
    const response = await route.fetch()
    const { data } = await response.json()
    const recipientsInfo = data.recipientsInfo.map((recipient: object) => ({ ...recipient, codeBill: '' }))
    await route.fulfill({ response, json: { data: { ...data, recipientsInfo, additionalServices: null } } })
  })
  await openApp(page, '/my-requests')
  await page.getByTestId('work-card').first().getByText('Edit', { exact: true }).click()
  const edit = button(page, /^Edit /)
  const address = sheet(page).getByRole('textbox', { name: 'Address' })
  await edit.nth(0).click()
  await address.fill('12 Harbour Road')
  await tapNotification(page, 'NEWTASK', '48040')
  await expect(page.getByTestId('task-detail-screen')).toBeVisible()
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click()
  await edit.nth(1).click()
  await expect(address).not.toHaveValue('12 Harbour Road')
  await sheet(page).getByRole('button', { name: 'Cancel' }).click()
  await expect(sheet(page)).toBeHidden()

  await button(page, 'Sender Info').click()
  await page.getByRole('textbox', { name: 'Tel' }).fill('0911111111')
  await backend.fault({ path: `${PARCELS}/editDomesticShipping`, kind: 'lost', times: 1 })
  await button(page, 'Save').click()
  await expect(button(page, 'Save')).toBeHidden()
  await expect(page.getByTestId('work-card').first()).toBeVisible()
})
