import { readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import { expect, tapNotification, test } from './fixtures'

const QUIBO = '/features/v1/quibo'
const SAMPLE = readFileSync('node_modules/tracking/examples/assets/faces.jpg').toString('base64')

/** Replaces the camera with a video of a face. */
const sitDown = (page: Page) =>
  page.addInitScript((sample) => {
    navigator.mediaDevices.getUserMedia = async () => {
      const picture = new Image()
      picture.src = `data:image/jpeg;base64,${sample}`
      await picture.decode()
      const film = Object.assign(document.createElement('canvas'), { width: 640, height: 480 })
      const show = () => film.getContext('2d')?.drawImage(picture, 130, 85, 290, 217, 64, 70, 512, 384)
      show()
      setInterval(show, 100)
      return film.captureStream(10)
    }
  }, SAMPLE)

/** A capture takes long, because the app gives the user time for each pose. */
const capture = { timeout: 25_000 }
test.slow()

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true })

test('a face can be enrolled, approved by the line manager and removed', async ({ page, openApp }) => {
  await sitDown(page)
  await openApp(page, '/profile-stack', 'khoa.le')
  await page.getByRole('button', { name: 'Face Recognition' }).click()
  await button(page, 'Agree & Continue').click()
  await expect(page.getByText('Please look straight.')).toBeVisible()
  await expect(page.getByText('Invalid skewed face')).toBeVisible()
  await expect(page.getByTestId('action-status')).toContainText('from Mai Trần', capture)
  await button(page, 'Done').click()
  await expect(page.getByText('Verifying by Mai Trần')).toBeVisible()

  await openApp(page, '/my-tasks', 'mai.tran')
  const request = page.getByTestId('task-detail-screen')
  await page.getByText('Face ID enrollment').first().click()
  await request.getByText('Approve', { exact: true }).click()
  await page.getByTestId('send-note').click()
  await expect(page.getByTestId('action-status')).toContainText('queued for processing')

  await openApp(page, '/', 'khoa.le')
  await page.getByTestId('home-widget-STAFFCARD').click()
  await expect(page.getByText('Face Recognition with Mask')).toBeVisible()
  await button(page, 'Remove Face Recognition').click()
  await page.getByText('Yes, I’m sure').click()
  await expect(page.getByTestId('staffcard-privacy-screen')).toBeVisible()
})

test('a cancelled face enrolment is not saved, and a failed one can be started again', async ({
  page,
  openApp,
  backend,
}) => {
  await sitDown(page)
  await openApp(page, '/staff-card', 'khoa.le')
  await button(page, 'Agree & Continue').click()
  await expect(page.getByText(/Please turn your face/)).toBeVisible()
  await button(page, 'Cancel').click()
  await page.getByText('Yes, I’m sure').click()
  await expect(page.getByTestId('home-widget-STAFFCARD')).toContainText('Not Enrolled')

  await backend.fault({ path: `${QUIBO}/enroll/`, kind: 500 })
  await page.getByTestId('home-widget-STAFFCARD').click()
  await button(page, 'Agree & Continue').click()
  await expect(page.getByText('Opps! Something went wrong')).toBeVisible(capture)
  await page.keyboard.press('Escape')
  await expect(page.getByTestId('staffcard-privacy-screen')).toBeVisible()
  expect(await backend.requests(`${QUIBO}/enroll/`)).toHaveLength(1)
})

test('the staff card moves on when the enrolment was rejected or approved meanwhile', async ({
  page,
  openApp,
}) => {
  const card = page.getByTestId('home-widget-STAFFCARD')
  const waiting = page.getByText('Please wait for approval from Line Manager before')
  const later: number[] = []
  await page.route(`**${QUIBO}/enrollExist`, async (route) => {
    const status = later.shift() ?? 2
    if (status === 0) await waiting.waitFor()
    await route.fulfill({ json: { data: { status } } })
  })
  await openApp(page)
  await expect(card).toContainText('Verifying')
  later.push(0, 1)
  await card.click()
  await expect(button(page, 'Remove Face Recognition')).toBeVisible()
})

test('the staff card follows an approval and a removal that happened while another screen covered it', async ({
  page,
  openApp,
}) => {
  let status = 2
  await page.route(`**${QUIBO}/enrollExist`, (route) => route.fulfill({ json: { data: { status } } }))
  const returnWith = async (newStatus: number) => {
    await tapNotification(page, 'NEWTASK', '48040')
    await expect(page.getByTestId('task-detail-screen')).toBeVisible()
    status = newStatus
    await page.goBack()
  }
  await openApp(page, '/staff-card')
  await expect(page.getByText('Please wait for approval')).toBeVisible()
  await returnWith(1)
  await expect(button(page, 'Remove Face Recognition')).toBeVisible()
  await returnWith(0)
  await expect(page.getByTestId('staffcard-privacy-screen')).toBeVisible()
})

test('face access to the parking gate can be set up from the request portal', async ({
  page,
  openApp,
  backend,
}) => {
  await sitDown(page)
  // At first the camera is unavailable, as if another app were using it.
  await page.addInitScript(() => {
    const { mediaDevices } = navigator
    const { getUserMedia } = mediaDevices
    mediaDevices.getUserMedia = async () => {
      mediaDevices.getUserMedia = getUserMedia
      throw new DOMException('', 'NotReadableError')
    }
  })
  await backend.fault({ path: '/integration/api/enroll/parking/faceRecognition', kind: 'lost' })
  await openApp(page, '/request-portals')
  await page.getByText('Parking Gate Face Access').click()
  await button(page, 'Set up').click()
  await button(page, 'Try again').click()
  await expect(page.getByTestId('action-status')).toContainText('Setup complete', capture)
  await button(page, 'Back to Home').click()
  await expect(page).toHaveURL('/')
  await openApp(page, '/parking-face-access')
  await expect(page.getByText('You’re all set')).toBeVisible()
})
